using System.Text.Json.Nodes;

/// <summary>Keeps the cells of a list in step with the rows of the service.</summary>
public static class CashRows
{
    /// <summary>One child for each row: those that are there are used again, those left over are hidden.</summary>
    public static void Show(SceneObject grid, List<JsonObject> rows, Func<JsonObject, SceneObject> make, Action<SceneObject, JsonObject> fill)
    {
        while (grid.ChildCount < rows.Count)
            grid.Children.Add(make(rows[grid.ChildCount]));
        for (var i = 0; i < grid.ChildCount; i++)
        {
            grid.Child(i).Active = i < rows.Count;
            if (i < rows.Count)
                fill(grid.Child(i), rows[i]);
        }
    }
}
