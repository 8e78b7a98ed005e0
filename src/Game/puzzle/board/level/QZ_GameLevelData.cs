using Quarvel.LevelData;

/// <summary>One board of a level: its cells, colours, generators, limits and areas.</summary>
public sealed class QZ_GameLevelData
{
    /// <summary>Played one after the other, in this order.</summary>
    public QZ_SubLevelData[] SubLevelDatas = [new()];

    /// <summary>Row by row from the bottom: the cell (x, y) has the index x + y * Width.</summary>
    public List<BlockData> PuzzleBlocks = [];

    public int Width = 11;
    public int Height = 11;

    /// <summary>The colours of the start fill, and of every generator without a set of its own.</summary>
    public InitSet InitSet = new();

    public DropSet DropSet = new();
    public DropControl DropControl = new();
    public ItemControl ItemControl = new();
    public PlaneControl PlaneControl = new();
    public DropLimits DropLimit = new();
    public Vector2 Offset;
    public List<Vector2> RandomPopsicleSizeList = [];

    /// <summary>Pairs of a group and the number of cherries hidden in it.</summary>
    public List<Vector2> RandomCherryCount = [];

    /// <summary>Pairs of a group and the number of music boxes that are not empty.</summary>
    public List<Vector2> RandomMusicCount = [];

    public List<SurpriseBoxConfig> RandomSurpriseBoxCount = [];

    public QZ_GameLevelData()
    {
        ResizeBlocks();
        ResetSubLevel();
        InitSet.Reset();
    }

    public void ResizeBlocks()
    {
        var count = Width * Height;
        if (PuzzleBlocks.Count > count)
            PuzzleBlocks.RemoveRange(count, PuzzleBlocks.Count - count);
        while (PuzzleBlocks.Count < count)
            PuzzleBlocks.Add(new BlockData());
        SetEdgeBlocks(false);
    }

    public void SetEdgeBlocks(bool isValid)
    {
        for (var x = 0; x < Width; x++)
        {
            PuzzleBlocks[x].InvalidBlock = !isValid;
            PuzzleBlocks[PuzzleBlocks.Count - 1 - x].InvalidBlock = !isValid;
        }
        for (var y = 0; y < Height; y++)
        {
            PuzzleBlocks[y * Width].InvalidBlock = !isValid;
            PuzzleBlocks[(y + 1) * Width - 1].InvalidBlock = !isValid;
        }
    }

    /// <summary>Leaves one area that covers the whole grid. A single area keeps its targets.</summary>
    public void ResetSubLevel()
    {
        if (SubLevelDatas.Length != 1)
            SubLevelDatas = [new QZ_SubLevelData()];
        SubLevelDatas[0].Rect = new(Vector2.Zero, new Vector2(Width, Height));
    }

    public BlockData? GetBlock(int x, int y)
    {
        var index = CoordToIndex(x, y);
        return index >= 0 && index < PuzzleBlocks.Count ? PuzzleBlocks[index] : null;
    }

    public int CoordToIndex(int x, int y) => x + y * Width;

    /// <summary>The drop sets that the surprise boxes of one group share out among themselves.</summary>
    public sealed class SurpriseBoxConfig
    {
        public int ConfigId;
        public List<int> DropSetIds = [];
    }
}
