/*
 * Plays queued GunPos shots through nested coroutines. AddPendingGun makes the gun's view, queues
 * the shot and starts crProcessSuperGun unless it is already at work. For each shot,
 * crWaitForAllIdle plays crShot or crSuperShot, removes the gun and pops what was made. Both lead
 * to crPlayReplacingAnim, which handles one line of cells, adds them to the shot's shared list and
 * counts ProcessingLines down. SetGunHideWhenInit must come before AddPendingGun to hide that gun.
 */
using System.Collections;
using static QZ_NerraScene;

/// <summary>
/// The shots of the water guns of a board. One comes after the other, each on a resting board: it turns tiles into items, and
/// these go off together.
/// </summary>
public sealed class QZ_SuperGunManager
{
    /// <summary>
    /// FindAvailableBlocksToChange casts 0 to 3 to PuzzleDir, so these values must be the four
    /// sides. It must also equal the length of superDirs, because crSuperShot waits for that many
    /// lines.
    /// </summary>
    private const int lineCount = 4;
    /// <summary>
    /// Counts tiles hit, not cells passed. With the gun's own cell, a plain shot changes at most
    /// four.
    /// </summary>
    private const int Reach = 3;
    private const float Pause = 0.2f;

    /// <summary>
    /// Kinds that GetTargetType replaces according to the direction: HV1 shot Up gives H1, shot
    /// Left gives V1, and with PuzzleDir.None gives V1Plus. Area3 is not listed and stays Area3.
    /// </summary>
    private static readonly NodeType[] triggerTypes = [NodeType.HV1, NodeType.H1, NodeType.V1, NodeType.All];
    private static readonly PuzzleDir[] superDirs = [PuzzleDir.Left, PuzzleDir.Right, PuzzleDir.Up, PuzzleDir.Down];

    /// <summary>
    /// The shot in progress stays at the front until its items have gone off and the board rests
    /// again.
    /// </summary>
    private readonly Queue<GunPos> _processingGun = [];

    /// <summary>The guns on each cell, the first one is the next to shoot.</summary>
    private readonly Dictionary<QZ_NerraBlockInstance, List<QZ_GameSuperGun>> gunDict = [];

    /// <summary>Cells whose gun is not to be seen before the item there has shown its end.</summary>
    private readonly HashSet<QZ_NerraBlockInstance> gunInitHideList = [];

    /// <summary>All that the present shots have started.</summary>
    private readonly List<Routine> running = [];

    /// <summary>The lines of a shot that are still under way.</summary>
    public int ProcessingLines { get; private set; }

    /// <summary>
    /// Also true during a shot. Whoever waits for the board must check this too, since the blocks
    /// can all be idle while a gun still waits.
    /// </summary>
    public bool HavePendingGun => _processingGun.Count > 0;

    private static QZ_EliminateConfiguration Config => QZ_EliminateConfiguration.Instance;

    private static bool IsBoardIdle => QZ_NerraGameMain.GameStatistics.AllBlocksIdle;

    public void AddPendingGun(GunPos shot)
    {
        // Reading the mark uses it up, so it hides one gun only.
        var isHidden = gunInitHideList.Remove(shot.center);
        if (QZ_GameSuperGun.CreateSuperGun(shot.center.SceneBlock.Object.WorldPosition) is { } gun)
        {
            if (isHidden)
                gun.Hide();
            else
                gun.Show();
            if (!gunDict.TryGetValue(shot.center, out var guns))
                gunDict[shot.center] = guns = [];
            // Appending keeps the guns of a cell in the order of their shots, which is what
            // FirstGun relies on.
            guns.Add(gun);
        }
        // The shot is queued even if no gun could be created; crWaitForAllIdle then skips it when
        // the cell has no other gun.
        _processingGun.Enqueue(shot);
        // A count of 1 means that nothing was in progress. A gun set off during a shot makes it 2,
        // and the running loop picks it up, so two loops never work on one queue.
        if (_processingGun.Count == 1)
            Run(crProcessSuperGun());
    }

    /// <summary>Puts all guns away, also in the middle of a shot.</summary>
    public void Stop()
    {
        // The routines stop first, so that none goes on to use a gun unloaded below.
        running.ForEach(static routine => routine.Stop());
        running.Clear();
        foreach (var gun in gunDict.Values.SelectMany(static guns => guns))
            QZ_GameMain.UnloadObject(gun.Object);
        gunDict.Clear();
        gunInitHideList.Clear();
        // A shot left in here would keep HavePendingGun true, and the next AddPendingGun would see
        // a count of 2 and start no loop.
        _processingGun.Clear();
    }

    public void SetGunHideWhenInit(QZ_NerraBlockInstance cell) => gunInitHideList.Add(cell);

    public void HideGun(QZ_NerraBlockInstance cell) => FirstGun(cell)?.Hide();

    public void ShowGun(QZ_NerraBlockInstance cell) => FirstGun(cell)?.Show();

    /// <summary>What a shot makes of tiles: rockets lie across its way.</summary>
    public static NodeType GetTargetType(NodeType kind, PuzzleDir direction) =>
        !triggerTypes.Contains(kind) ? kind : direction switch
        {
            PuzzleDir.Down or PuzzleDir.Up => NodeType.H1,
            PuzzleDir.Left or PuzzleDir.Right => NodeType.V1,
            _ => NodeType.V1Plus,
        };

    /// <summary>
    /// Empty cells and items fail this test, so a tile that a shot has already turned into an item
    /// is not turned again.
    /// </summary>
    public static bool IsBlockCanChange(QZ_NerraBlockInstance cell) => cell.StayingNode is { Type: NodeType.Normal } && cell.CanAllStatuesSwitch();

    /// <summary>The tiles that a shot in a direction hits, the nearest first.</summary>
    public static List<QZ_NerraBlockInstance> FindAvailableBlocksOnDirection(PuzzleDir direction, QZ_NerraBlockInstance cell, bool isSuper)
    {
        var found = new List<QZ_NerraBlockInstance>();
        // Cells that can't change are passed over and do not end the shot. For tile, item, tile,
        // tile, tile, a plain shot takes the first, third and fourth tile; a super shot goes on
        // until there is no neighbour.
        for (var next = cell.GetCoordNeighbour(direction); next != null && (isSuper || found.Count < Reach); next = next.GetCoordNeighbour(direction))
            if (IsBlockCanChange(next))
                found.Add(next);
        return found;
    }

    /// <summary>The same, and for a plain shot the gun's own cell last, whatever stands there.</summary>
    public static List<QZ_NerraBlockInstance> TryToFindAvailableBlocksToChange(QZ_NerraBlockInstance cell, PuzzleDir direction, bool isSuper)
    {
        var found = FindAvailableBlocksOnDirection(direction, cell, isSuper);
        if (!isSuper)
            found.Add(cell);
        return found;
    }

    /// <summary>The direction with the most tiles, a random one among equals.</summary>
    private static List<QZ_NerraBlockInstance> FindAvailableBlocksToChange(QZ_NerraBlockInstance cell, out PuzzleDir direction)
    {
        // The random start decides ties: with start 2 the order is 2, 3, 0, 1, and only a strictly
        // larger count replaces an earlier find. The own cell is in every list, so it does not
        // sway the comparison.
        var start = Host.Current.Random.Range(0, lineCount);
        direction = (PuzzleDir)start;
        var best = TryToFindAvailableBlocksToChange(cell, direction, false);
        for (var i = 1; i < lineCount; i++)
        {
            var other = (PuzzleDir)((start + i) % lineCount);
            var found = TryToFindAvailableBlocksToChange(cell, other, false);
            if (found.Count > best.Count)
                (best, direction) = (found, other);
        }
        return best;
    }

    private IEnumerator crProcessSuperGun()
    {
        while (_processingGun.TryPeek(out var shot))
        {
            yield return Run(crWaitForAllIdle(shot));
            while (!IsBoardIdle)
                yield return null;
            yield return Wait.EndOfFrame;
            // Removed only now, so that guns set off by this shot's items join the queue behind it
            // instead of starting a second loop.
            _processingGun.Dequeue();
        }
        running.Clear();
    }

    private IEnumerator crWaitForAllIdle(GunPos shot)
    {
        if (FirstGun(shot.center) is not { } gun)
            yield break;
        if (shot.isSuper)
            yield return Wait.Seconds(Pause);
        // The gun may have been queued while tiles were still moving; targets are chosen only
        // after this wait.
        while (!IsBoardIdle)
            yield return null;
        yield return Wait.EndOfFrame;

        var placed = new List<QZ_NerraBlockInstance>();
        if (shot.isSuper)
            yield return Run(crSuperShot(shot, gun, placed));
        else
            yield return Run(crShot(shot, gun, placed));
        QZ_GameMain.UnloadObject(gun.Object);
        gunDict[shot.center].Remove(gun);
        yield return Wait.Seconds(Pause);

        // The list holds cells, so the node is looked up at this moment. Unlocking undoes the lock
        // from Replace and has to precede the pop.
        foreach (var cell in placed)
            if (cell.StayingNode is { } item)
            {
                item.UnLock();
                item.DoIdle();
                QZ_NerraPopGroupSelf.CreateAndPop(item, false, null, 0);
            }
        gunInitHideList.Remove(shot.center);
    }

    /// <summary>To one side, and the gun's own cell last.</summary>
    private IEnumerator crShot(GunPos shot, QZ_GameSuperGun gun, List<QZ_NerraBlockInstance> placed)
    {
        ProcessingLines = 1;
        var cells = FindAvailableBlocksToChange(shot.center, out var direction);
        // The search adds the own cell unchecked. If nothing is left after this,
        // crPlayReplacingAnim only counts its line down.
        if (!IsBlockCanChange(shot.center))
            cells.Remove(shot.center);
        gun.Show();
        var isInPlace = false;
        gun.MoveTo(shot.center.SceneBlock, direction, () => isInPlace = true);
        while (!isInPlace)
            yield return null;
        yield return Run(crPlayReplacingAnim(shot, cells, direction, gun, placed));
    }

    /// <summary>The gun's own cell, and then to all sides up to the edges of the board.</summary>
    private IEnumerator crSuperShot(GunPos shot, QZ_GameSuperGun gun, List<QZ_NerraBlockInstance> placed)
    {
        // Set before any line starts, since each line subtracts one when it ends. With the middle
        // cell it becomes 5, and the loop below ends at 0.
        ProcessingLines = lineCount;
        gun.Hide();
        var effect = QZ_GameNerraEffect.PlayEffect("SuperGun2", gun.Object.WorldPosition, 0, 1);
        VZ_GameSoundManager.Instance?.PlaySFX("BigWaterGun");
        if (IsBlockCanChange(shot.center))
        {
            ProcessingLines++;
            // The middle is finished before the four lines start; these then run side by side.
            yield return Run(crPlayReplacingMiddle(shot, gun, placed));
        }
        foreach (var direction in superDirs)
            Run(crPlayReplacingAnim(shot, TryToFindAvailableBlocksToChange(shot.center, direction, true), direction, gun, placed));
        while (ProcessingLines > 0)
            yield return null;
        QZ_GameMain.UnloadObject(effect);
        // Needs the gun's object, which crWaitForAllIdle unloads right after this routine.
        QZ_GameNerraEffect.PlaySuperGunSmokeEffect(gun.Object);
    }

    private IEnumerator crPlayReplacingMiddle(GunPos shot, QZ_GameSuperGun gun, List<QZ_NerraBlockInstance> placed) =>
        crPlayReplacingAnim(shot, [shot.center], PuzzleDir.None, gun, placed);

    private IEnumerator crPlayReplacingAnim(
        GunPos shot, List<QZ_NerraBlockInstance> cells, PuzzleDir direction, QZ_GameSuperGun gun, List<QZ_NerraBlockInstance> placed)
    {
        if (cells.Count > 0)
        {
            Run(RepeatShoot(gun, cells.Count - 1));
            Run(BubbleCreator(cells, shot.center));
            yield return Run(ReplaceTargets(cells, GetTargetType(shot.type, direction), gun, shot.isSuper));
            placed.AddRange(cells);
        }
        // Must be reached for an empty line too, or crSuperShot would wait forever.
        ProcessingLines--;
    }

    private static IEnumerator RepeatShoot(QZ_GameSuperGun gun, int count)
    {
        for (; count > 0; count--)
        {
            gun.Shoot();
            yield return Wait.Seconds(Config.SuperGunShootInterval);
        }
    }

    private static IEnumerator BubbleCreator(List<QZ_NerraBlockInstance> cells, QZ_NerraBlockInstance startCell)
    {
        yield return Wait.Seconds(Config.SuperGunBubbleGenerateDelay);
        for (var i = 0; i < cells.Count - 1; i++)
        {
            // Start and time together grow by one change interval per bubble, the pace of
            // ReplaceTargets. With intervals of 0.3 and 0.1, bubbles start at 0, 0.1 and 0.2 with
            // times 0.2, 0.4 and 0.6, which sum to 0.2, 0.5 and 0.8.
            var time = (Config.SuperGunChangeTargetInterval - Config.SuperGunBubbleGenerateInterval) * (i + 1);
            QZ_GameNerraEffect.PlaySuperGunBubbleEffect(startCell.SceneBlock.Object, cells[i].SceneBlock.Object, time);
            yield return Wait.Seconds(Config.SuperGunBubbleGenerateInterval);
        }
    }

    /// <summary>The gun is gone before the last tile changes: that may be the one on its own cell.</summary>
    private static IEnumerator ReplaceTargets(List<QZ_NerraBlockInstance> cells, NodeType type, QZ_GameSuperGun gun, bool isSuper)
    {
        yield return Wait.Seconds(Config.SuperGunChangeTargetDelay);
        for (var i = 0; i < cells.Count; i++)
        {
            if (i == cells.Count - 1 && !isSuper)
                Vanish(gun);
            // The first of several tiles changes right after the delay, each later one an interval
            // after the last. A single tile waits the interval as well, which leaves time between
            // Vanish and the change.
            if (i > 0 || cells.Count == 1)
                yield return Wait.Seconds(Config.SuperGunChangeTargetInterval);
            Replace(cells[i], type);
            if (i < cells.Count - 1)
                VZ_GameSoundManager.Instance?.PlaySFX("WaterGunShoot");
        }
    }

    private static void Vanish(QZ_GameSuperGun gun)
    {
        QZ_GameNerraEffect.PlaySuperGunSmokeEffect(gun.Object);
        VZ_GameSoundManager.Instance?.PlaySFX("SuperGunChange");
        gun.Hide();
    }

    private static void Replace(QZ_NerraBlockInstance cell, NodeType type)
    {
        if (cell.ExecuteKey(new QZ_NodeKey(type, NodeValue.None), false) is not { SceneNode: not null } item)
            return;
        QZ_GameNerraEffect.PlayItemGeneratedEffect(item);
        // The last one made may be the first to be hit.
        (item as QZ_NerraItemNodeInstance)?.ResetInitTime();
        // Holds the item until the whole shot is done, so that crWaitForAllIdle can set all of
        // them off together.
        item.Lock();
    }

    private Routine Run(IEnumerator steps)
    {
        // Every routine of this class starts here, because Stop can only end those in the list.
        var routine = QZ_GameMain.Instance!.StartRoutine(steps);
        running.Add(routine);
        return routine;
    }

    /// <summary>
    /// Null both for a cell that never had a gun and for one whose list has been emptied.
    /// </summary>
    private QZ_GameSuperGun? FirstGun(QZ_NerraBlockInstance cell) => gunDict.GetValueOrDefault(cell)?.FirstOrDefault();
}
