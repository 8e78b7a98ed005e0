/*
 * Runs waves of breezes along the High drop ways of a resting board, with all progress kept in one
 * Waves object. PlayWindEffect is polled and starts the first group. From then on timers carry
 * each breeze: MoveTo waits out one step, WindDecide looks at the cell reached, and the breeze
 * moves on, waits at an obstruction or ends. When the last breeze of a group ends, WindEnd starts
 * the next group or closes the wave, which begins the pause.
 */
using TamselFramework;

/// <summary>
/// Shows on boards whose tiles do not simply fall down which way they go: while the board rests, breezes run along it, from
/// the source cells of one group after the other.
/// </summary>
public static class QZ_WindAlongDropPathEffect
{
    private const int SourceState = 0, ObstructState = 1, EndState = 2;

    /// <summary>
    /// ClearWindConfig replaces the whole object. Timers and the coroutine hold the Waves they
    /// began with, so late callbacks of an old scene do not change the state of the new one.
    /// </summary>
    private static readonly PerHost<Waves> state = new(() => new Waves());

    private enum WindState { Initial, Move, Obstruct, Death }

    /// <summary>Once a frame while the board rests. Begins a wave when it has rested long enough.</summary>
    public static void PlayWindEffect(QZ_NerraSceneInstance scene)
    {
        var waves = state.Value;
        if (QZ_NerraGameMain.Instance.Level.Data is not { IsNormalDropLevel: false } || waves.sIsPlayWind)
            return;
        BuildSources(waves, scene.CurrentBoard);
        if (waves._windSources.Count == 0)
            return;

        var config = QZ_DroppingConfiguration.Instance;
        var now = Host.Current.DeviceClock.Now;
        if (waves.sIsFirstWind)
        {
            // Pretends that a wave ended earlier, so that the check below passes after
            // WindAppearDelay. With delays of 2 and 5 seconds, say, the end lies 3 seconds back
            // and 2 remain.
            waves.sIsFirstWind = false;
            waves.sWindEndTime = now.AddSeconds(config.WindAppearDelay - config.WindBetweenDelay);
        }
        if ((now - waves.sWindEndTime).TotalSeconds < config.WindBetweenDelay)
            return;
        waves.sIsPlayWind = true;
        waves.sCurrentIndex = 0;
        StartGroup(waves);
    }

    /// <summary>The pause before the next wave begins now.</summary>
    public static void SetWindEndTime() => state.Value.sWindEndTime = Host.Current.DeviceClock.Now;

    /// <summary>For a new scene.</summary>
    public static void ClearWindConfig() => state.Value = new Waves();

    private static void BuildSources(Waves waves, QZ_NerraBoard board)
    {
        // The sources are gathered once per board, so a later change of EffectState on the same
        // board does not alter them.
        if (waves._showingBoard == board)
            return;
        waves._showingBoard = board;
        waves._windSources = [.. board.Blocks.Where(block => block.EffectState == SourceState)
            .GroupBy(block => block.WindGroupID).OrderBy(group => group.Key).Select(group => group.ToList())];
    }

    private static void StartGroup(Waves waves)
    {
        // A group may run over cells of the group before it, but within one group no cell is
        // entered twice.
        waves.reached.Clear();
        foreach (var source in waves._windSources[waves.sCurrentIndex])
            if (waves.reached.Add(source))
                WindStart(waves, source);
    }

    /// <summary>A breeze comes in from the side from which the cell is filled.</summary>
    private static void WindStart(Waves waves, QZ_NerraBlockInstance cell)
    {
        var wind = Make(waves, cell);
        // The last High way out sets the direction: the breeze starts half a vector to the
        // opposite side and blows into the cell. Without a High way it starts on the cell itself.
        var last = cell.DropOutPriority.FindLast(static way => way.Priority == DropPriorityType.High);
        var edge = last == null ? Vector2.Zero : QZ_NerraDirUtility.ToVector2(QZ_NerraDirUtility.GetOppositeDir(last.Dir));
        Place(wind, cell, cell.SceneBlock.Object.WorldPosition + new Vector3(edge / 2, 0));
        MoveTo(waves, wind, cell);
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.Wind);
    }

    private static Wind Make(Waves waves, QZ_NerraBlockInstance cell)
    {
        var wind = new Wind { WindEffect = QZ_GameMain.Instance!.LoadObject("FX_Wind_Animation"), CurrentBlock = cell, SourceBlock = cell };
        waves._winds.Add(wind);
        return wind;
    }

    private static void Place(Wind wind, QZ_NerraBlockInstance cell, Vector3 place)
    {
        if (wind.WindEffect is not { } effect)
            return;
        effect.SetParent(cell.ParentBoard.BoardView.GetGridLayer("NodeUpperLayer"), keepWorld: false);
        effect.Scale = Vector3.One;
        effect.WorldPosition = place;
    }

    private static void MoveTo(Waves waves, Wind wind, QZ_NerraBlockInstance cell)
    {
        var from = wind.CurrentBlock;
        var time = QZ_DroppingConfiguration.Instance.WindMoveSpeedPerBlock;
        var place = cell.SceneBlock.Object;
        wind.WindEffect?.MoveTo(place.WorldPosition, time);
        // The timer, not the tween, drives the wave, so the wave goes on even when there is no
        // effect object to move.
        LogicTimer.Instance.StartTimer(time, () =>
        {
            PoppableInfluenceManager.DoInfluence(cell, new InfluenceParam { InfluType = InfluenceType.Wind, InfluSourceBlock = from });
            WindDecide(waves, wind, cell);
        });
    }

    private static void WindDecide(Waves waves, Wind wind, QZ_NerraBlockInstance cell)
    {
        wind.CurrentBlock = cell;
        // An end cell of another group does not stop the breeze, which then moves on as from an
        // ordinary cell.
        if (cell.EffectState == EndState && cell.WindGroupID == wind.SourceBlock.WindGroupID)
            WindEnd(waves, wind);
        else if (cell.EffectState == ObstructState)
            WindObstruct(waves, wind);
        else
            WindMove(waves, wind, cell);
    }

    /// <summary>Splits where the way does. Where ways meet again, only the first breeze goes on.</summary>
    private static void WindMove(Waves waves, Wind wind, QZ_NerraBlockInstance cell)
    {
        var next = new List<QZ_NerraBlockInstance>();
        // The call to reached.Add stands last because it also marks: a cell counts as reached only
        // once its way is High and the neighbour is valid.
        foreach (var way in cell.DropOutPriority)
            if (way.Priority == DropPriorityType.High && cell.GetCoordNeighbour(way.Dir) is { InvalidBlock: false } neighbour && waves.reached.Add(neighbour))
                next.Add(neighbour);
        if (next.Count == 0)
        {
            WindEnd(waves, wind);
            return;
        }
        // The breeze itself takes next[0] and each further way gets a new one, so three ways make
        // two branches.
        for (var i = 1; i < next.Count; i++)
        {
            var branch = Make(waves, cell);
            branch.State = WindState.Move;
            Place(branch, cell, cell.SceneBlock.Object.WorldPosition);
            MoveTo(waves, branch, next[i]);
        }
        wind.State = WindState.Move;
        MoveTo(waves, wind, next[0]);
    }

    /// <summary>Obstructed breezes wait for each other and set off together.</summary>
    private static void WindObstruct(Waves waves, Wind wind)
    {
        wind.State = WindState.Obstruct;
        if (!waves.sIsFirstObstruct)
            return;
        waves.sIsFirstObstruct = false;
        DrumoCoroutine.Instance.StartCoroutine(WaitForAll(waves));
    }

    private static IEnumerator<DrumoWaitForSeconds?> WaitForAll(Waves waves)
    {
        // Waits at least one frame. Breezes that have ended are no longer in _winds and hold
        // nobody up, but one still moving does.
        do
            yield return null;
        while (!waves._winds.TrueForAll(static wind => wind.State == WindState.Obstruct));
        waves.sIsFirstObstruct = true;
        // Loops over a copy, since WindMove can add branches to _winds or remove the breeze.
        // WindDecide is passed over because it would stop the breeze at the same obstruction
        // again.
        foreach (var wind in waves._winds.ToList())
            WindMove(waves, wind, wind.CurrentBlock);
    }

    private static void WindEnd(Waves waves, Wind wind)
    {
        var effect = wind.WindEffect;
        LogicTimer.Instance.StartTimer(QZ_DroppingConfiguration.Instance.WindUnloadDelay, () => QZ_GameMain.UnloadObject(effect));
        effect?.GetAllInChildren<Particles>().ForEach(static particles => particles.Stop());
        wind.State = WindState.Death;
        waves._winds.Remove(wind);
        WwiseAudioManager.Instance.PostEvent(WwiseAudioManager.EventType.WindEnd);
        if (waves._winds.Count > 0)
            return;

        // With two groups the index becomes 1 and the second starts; at 2 the wave is over.
        if (++waves.sCurrentIndex < waves._windSources.Count)
        {
            StartGroup(waves);
            return;
        }
        waves.sIsFirstObstruct = true;
        waves.sIsPlayWind = false;
        waves.sWindEndTime = Host.Current.DeviceClock.Now;
    }

    /// <summary>One breeze.</summary>
    private sealed class Wind
    {
        public SceneObject? WindEffect;
        public WindState State = WindState.Initial;
        public required QZ_NerraBlockInstance CurrentBlock;
        /// <summary>
        /// For a branch this is the cell where the way split, and the group of that cell decides
        /// which end cells stop it.
        /// </summary>
        public required QZ_NerraBlockInstance SourceBlock;
    }

    /// <summary>What a scene knows of its wind.</summary>
    private sealed class Waves
    {
        public readonly List<Wind> _winds = [];

        /// <summary>The cells to which a breeze of this group has come or is on its way.</summary>
        public readonly HashSet<QZ_NerraBlockInstance> reached = [];

        /// <summary>By group id.</summary>
        public List<List<QZ_NerraBlockInstance>> _windSources = [];

        public QZ_NerraBoard? _showingBoard;
        public bool sIsPlayWind, sIsFirstWind = true, sIsFirstObstruct = true;
        public int sCurrentIndex;
        public DateTime sWindEndTime = DateTime.MinValue;
    }
}
