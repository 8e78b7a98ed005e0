namespace TamselFramework;

/// <summary>A downloaded image that waits for the main thread.</summary>
internal sealed record UrlImageObject(string Url, byte[] Result, Callback<byte[], string> Callback);
