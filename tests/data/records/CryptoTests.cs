/*
 * Checks the ciphers in two ways: what one side encrypts the other must decrypt, and a fixed text
 * must give fixed output, so that a change made to both sides alike still shows. The constructor
 * puts the settings into environment variables before each test, and Dispose removes them again.
 * These variables belong to the whole process, so nothing that runs at the same time may rely on
 * other values for them.
 */
using System.Text;
using VeskarUtils;

namespace Tests.Data.Records;

public sealed class CryptoTests : IDisposable
{
    private static readonly (string Name, string Value)[] settings =
    [
        ("SHEET_KEY", "uvwxyz{|"), ("SHEET_IV", "|{zyxwvu"), ("AES_INNER", "00010203040506070809"),
        ("AES_MAGIC", "0102030405"), ("PHRASE_IV", "0123456789abcdef"),
        ("BUNDLE_KEY_SALT", "saltsalt"),
    ];

    public CryptoTests()
    {
        foreach (var (name, value) in settings)
            Environment.SetEnvironmentVariable("FAIRGROUND_" + name, value);
    }

    public void Dispose()
    {
        foreach (var (name, _) in settings)
            Environment.SetEnvironmentVariable("FAIRGROUND_" + name, null);
    }

    [Fact]
    public void WhatWasEncryptedComesBack()
    {
        const string text = "id,name\n1,Jürgen";
        var sheet = QZ_CryptoUtility.Encrypt(Encoding.UTF8.GetBytes(text));

        Assert.Equal(0, sheet.Length % 8);
        Assert.Equal(text, Encoding.UTF8.GetString(QZ_CryptoUtility.Decrypt(sheet)));
        Assert.Equal(text, AESEncryption.Decrypt(AESEncryption.Encrypt(text)));
        // The two keys differ only after their 32nd character and must give the same output, so
        // the rest of a longer key does not count. The comparison also needs an encryption without
        // a random part.
        Assert.Equal(AESEncryption.Encrypt(text, new string('k', 32)), AESEncryption.Encrypt(text, new string('k', 40)));
        Assert.Equal(text, Encrypt.DecryptString(Encrypt.EncryptString(text, "phrase"), "phrase"));
    }

    /// <summary>The answers come from openssl, and that for TEA from a script of its own.</summary>
    [Theory]
    [InlineData("sheet", "52956570CE9C701CA5F984948D37EBAC")]
    [InlineData("text", "wbqxAgC5Lmby422sGMV7LQ==")]
    [InlineData("phrase", "zXPwQewWAk+CKyb6zqQVVQ==")]
    [InlineData("bundle", "oTShe1Fg0fCac5N9y3obqw==")]
    [InlineData("tea", "BD2AF8916148B9B070714ECFA80AC1ACB0C0F9A72CCE5470")]
    public void CiphersGiveWhatOtherProgramsGive(string cipher, string expected)
    {
        const string text = "the fair opens";
        // The text is 14 bytes long, which TEA frames into 24, the size given to its output buffer
        // here.
        var (plain, tea) = (Encoding.UTF8.GetBytes(text), new byte[24]);
        TeaEncryption.Encrypt(new TeaEncryptBuffer(), plain, plain.Length, [.. "0123456789abcdef"u8], tea, out _);

        Assert.Equal(expected, cipher switch
        {
            "sheet" => Convert.ToHexString(QZ_CryptoUtility.Encrypt(plain)),
            "text" => AESEncryption.Encrypt(text, "key"),
            "phrase" => Encrypt.EncryptString(text, "phrase"),
            "bundle" => EncryptUtility.EncryptText(text, "word"),
            _ => Convert.ToHexString(tea),
        });
    }

    /// <summary>
    /// Letters move back by the offset and swap their case: b with offset 1 becomes a and then A.
    /// The digit stays as it is at offset 0.
    /// </summary>
    [Theory]
    [InlineData("aBc1", 0, "AbC1")]
    [InlineData("b", 1, "A")]
    public void KeysAreShiftedAndSwapTheirCase(string source, int offset, string expected) =>
        Assert.Equal(expected, QZ_CryptoUtility.ConvertKey(source, offset));

    /// <summary>
    /// The sizes fit the length plus 10, rounded up to a multiple of 8: 6 gives 16, while 7 gives
    /// 17 and so 24.
    /// </summary>
    [Theory]
    [InlineData(0, 16)]
    [InlineData(6, 16)]
    [InlineData(7, 24)]
    public void TeaFramesItsData(int length, int expected)
    {
        var key = Encoding.ASCII.GetBytes("0123456789abcdef");
        var data = Enumerable.Range(1, length).Select(static i => (byte)i).ToArray();
        var crypt = new byte[TeaEncryption.GetEncryptLength(length)];
        TeaEncryption.Encrypt(new TeaEncryptBuffer(), data, length, key, crypt, out var cryptLength);
        Assert.Equal(expected, cryptLength);

        var plain = new byte[length];
        var plainLength = plain.Length;
        Assert.True(TeaEncryption.Decrypt(new TeaDecryptBuffer(), crypt, cryptLength, key, plain, ref plainLength));
        Assert.Equal(data, plain[..plainLength]);

        // One flipped bit in the last byte must make Decrypt answer false. The length goes in by
        // ref as the room in the buffer and comes back as the length found, so it is set anew
        // before the call.
        crypt[^1] ^= 1;
        plainLength = plain.Length;
        Assert.False(TeaEncryption.Decrypt(new TeaDecryptBuffer(), crypt, cryptLength, key, plain, ref plainLength));
        // 8 bytes are less than the shortest frame, which has 16.
        Assert.False(TeaEncryption.Decrypt(new TeaDecryptBuffer(), crypt, 8, key, plain, ref plainLength));
    }
}
