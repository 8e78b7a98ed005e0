/*
 * Checks what the host offers in place of the platform: pausing when an address is opened, names
 * of files, and web requests. Results that come later are only seen after a Step.
 */
using Engine;

namespace Tests.Engine;

public sealed class PlatformTests : IDisposable
{
    private const float Frame = 1 / 30f;

    private readonly Host host = new();
    private readonly List<string> log = [];

    public void Dispose() => host.Dispose();

    [Fact]
    public void Opening_an_address_gives_one_pause_and_one_resume()
    {
        host.Scenes.Add(new SceneObject { Components = { new Probe("game", log) } });
        // Drops the lines from the probe's creation, so that the pause stands alone.
        log.Clear();
        // The pause arrives within this call, the resume with the next step.
        host.Device.OpenAddress("https://example.com/rate");
        Assert.Equal(["game paused"], log);
        host.Step(Frame);
        Assert.Contains("game resumed", log);
        host.Step(Frame);
        Assert.Single(log, "game resumed");
    }

    [Theory]
    [InlineData("../Tests.dll")]
    [InlineData("puzzle/../../Tests.dll")]
    [InlineData("/etc/hosts")]
    public void Names_that_lead_out_of_a_folder_are_refused(string name)
    {
        // The two refuse differently: content answers null, while storage throws.
        Assert.Null(ContentSource.BesideProgram().Bytes(name));
        Assert.Throws<ArgumentException>(() => host.Storage.Read(name));
    }

    [Fact]
    public void A_request_without_an_address_ends_with_an_error_in_a_later_frame()
    {
        var request = host.Web.Get("");
        // Even a request that can't be sent is not done on return, so callers meet errors and
        // answers in the same way.
        Assert.False(request.IsDone);
        host.Step(Frame);
        Assert.True(request.IsDone);
        Assert.NotNull(request.Error);
    }
}
