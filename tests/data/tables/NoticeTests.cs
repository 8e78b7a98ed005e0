/*
 * Checks that {0} is filled by plain replacement, since string.Format would throw on the single
 * brace. Without a parameter the placeholder stays; an unknown notice gives "".
 */
using Tests.Data.Records;

namespace Tests.Data;

public sealed class NoticeTests
{
    [Theory]
    [InlineData(0, null, "{0} missing {")]
    [InlineData(0, "42", "42 missing {")]
    [InlineData(1, "42", "")]
    public void ABraceInATextIsOnlyABrace(int notice, string? parameter, string expected)
    {
        using var player = new Player("""{"Notice": [{"id": 0, "desc": "{0} missing {"}]}""");

        Assert.Equal(expected, VZ_GameNoticeManager.Instance.GetInfo(notice, parameter));
    }
}
