/*
 * Checks the order in which the host draws graphics, by joining their names from back to front.
 * One scene is changed step by step, so each expected string builds on the changes before it.
 */
using Engine;

namespace Tests.Engine;

public sealed class OrderTests : IDisposable
{
    private readonly Host host = new();

    public void Dispose() => host.Dispose();

    private string Drawn()
    {
        var names = new List<string>();
        foreach (var item in host.DrawOrder.BackToFront())
            names.Add(item.Graphic.Name);
        return string.Join(' ', names);
    }

    [Fact]
    public void Layer_comes_before_order_before_depth_before_place()
    {
        host.Scenes.Add(new SceneObject("top") { Components = { new Canvas { Layer = SortingLayer.Top, Order = 0 }, new Image() } });
        host.Scenes.Add(new SceneObject("over") { Components = { new Canvas { Order = 60 }, new Image() } });
        var near = new SceneObject("near") { Position = new(0, 0, 3), Components = { new SpriteRenderer { Order = 1 } } };
        var far = new SceneObject("far") { Position = new(0, 0, 5), Components = { new SpriteRenderer { Order = 1 } } };
        host.Scenes.Add(near);
        host.Scenes.Add(far);
        // Near and far share order 1, so depth decides and the larger Z is drawn first. Order 60
        // comes after both, and the top layer comes last although its order is 0.
        Assert.Equal("far near over top", Drawn());
        far.Position = new(0, 0, 1);
        Assert.Equal("near far over top", Drawn());
        // 120 passes the canvas with 60 but not the top layer, whose order is still 0.
        near.Get<SpriteRenderer>()!.Order = 120;
        Assert.Equal("far over near top", Drawn());
    }
}
