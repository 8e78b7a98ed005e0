/*
 * Plays a content server inside the test process. Send only queues a request, and Step answers the
 * queue from Files or fails it. Names are the last part of the address, so the folders before it
 * make no difference.
 */
using System.Text;
using Engine;

namespace Tests.App;

/// <summary>Answers in the frame after the request. What it lacks fails.</summary>
internal sealed class ContentServer : WebClient
{
    private readonly List<WebRequest> open = [];

    /// <summary>By the last part of the address.</summary>
    public Dictionary<string, byte[]> Files { get; } = [];
    /// <summary>
    /// Failed and repeated requests are in it too, which lets a test count the tries.
    /// </summary>
    public List<string> Asked { get; } = [];

    public void Add(string name, string text) => Files[name] = Encoding.UTF8.GetBytes(text);

    protected override WebRequest Send(WebRequest request)
    {
        open.Add(request);
        return request;
    }

    protected override void Step()
    {
        // It walks over a copy, as a list that grows during a foreach makes the loop throw.
        foreach (var request in open.ToArray())
        {
            var name = request.Address[(request.Address.LastIndexOf('/') + 1)..];
            Asked.Add(name);
            if (Files.TryGetValue(name, out var bytes))
                request.Answer(bytes);
            else
                request.Fail("404");
        }
        open.Clear();
    }
}
