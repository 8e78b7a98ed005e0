/// <summary>Lifts the chosen one of its children.</summary>
public sealed class Tabs : Component
{
    private static readonly Color chosenTint = Color.White, otherTint = "#D9C3A0";

    public int Index { get; private set; }

    /// <summary>Called when the player has chosen another one.</summary>
    public Action<int>? Chosen { get; set; }

    public void Choose(int index)
    {
        if (index == Index)
            return;
        Index = index;
        Show();
        Chosen?.Invoke(index);
    }

    protected override void HandleCreated() => Show();

    private void Show()
    {
        for (var i = 0; i < Object.ChildCount; i++)
            Object.Child(i).Image.Color = i == Index ? chosenTint : otherTint;
    }
}
