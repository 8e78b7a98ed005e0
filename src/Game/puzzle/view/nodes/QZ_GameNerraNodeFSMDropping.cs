/*
 * Carries a falling node's view from cell to cell, one frame at a time. UpdateVelocity turns the
 * elapsed time into a distance in the world, KeepAbove may shorten it, and UpdateNodePosition
 * spends it. After SetTeleport, a passage runs from Entering to Leaving to None, with the fields
 * holding its phase, progress and directions between frames. They belong to one node, so nodes
 * that fall at the same time need an object each.
 */
using static QZ_NerraScene;

/// <summary>
/// Moves a falling node. Its speed is in points, the distances between the calls are in the world. Through a teleport it
/// sinks in, shrinking, and comes out beside the exit, growing.
/// </summary>
public sealed class QZ_GameNerraNodeFSMDropping : QZ_GameNerraNodeFSMState
{
    /// <summary>
    /// The two directions below are read only while this is Entering, so Reset may leave old ones
    /// behind.
    /// </summary>
    private TeleportDoingType _doingTelePotType;
    /// <summary>
    /// World distance covered in the present phase; it restarts at zero when Entering turns into
    /// Leaving.
    /// </summary>
    private float _teleportDistance;
    private PuzzleDir _teleportInDir;
    private PuzzleDir _teleportOutDir;

    private enum TeleportDoingType { None, Entering, Leaving }

    /// <summary>Which teleport effects are due.</summary>
    [Flags]
    public enum TeleportFlags { None = 0, Entering = 1, Leaving = 2 }

    public override void Reset()
    {
        _doingTelePotType = TeleportDoingType.None;
        _teleportDistance = 0;
    }

    public override void DoBeforeEntering(QZ_GameNerraNode view)
    {
        QZ_GameMain.QZ_GameNerraScene?.AniSeqManager.KillSeqInDrop(view);
        QZ_RectTransformPivotUtility.SetPivot(view.PresentationObj, QZ_RectTransformPivotUtility.PivotCenter);
        // Zeroed after the pivot is set, so that the position counts from the centre.
        view.PresentationObj.Position = Vector3.Zero;
        // A node that already moves faster keeps its speed; one at rest begins with the start
        // speed.
        view.DroppingVelocity = MathF.Max(view.DroppingVelocity, QZ_DroppingConfiguration.Instance.NodeStartVel);
        view.Object.Scale = Vector3.One;
        view.Object.Rotation = Vector3.Zero;
        // Snaps the node to the column of its cell, but leaves the height from which it falls.
        if (view.StayingBlock is { } block)
            view.Object.WorldPosition = view.Object.WorldPosition with { X = block.Object.WorldPosition.X };
        if (view.ImageForAni != null)
            view.ImageForAni.Object.Rotation = Vector3.Zero;
    }

    public override void DoBeforeLeaving(QZ_GameNerraNode view) => view.DroppingVelocity = 0;

    /// <summary>The next step leads through a teleport.</summary>
    public void SetTeleport(PuzzleDir inDir, PuzzleDir outDir)
    {
        _doingTelePotType = TeleportDoingType.Entering;
        _teleportDistance = 0;
        _teleportInDir = inDir;
        _teleportOutDir = outDir;
    }

    /// <summary>
    /// Breaks off a passage. Reset has no view at hand, so the scale, which may be half shrunk, is
    /// restored here.
    /// </summary>
    public void ResetTelePot(QZ_GameNerraNode view)
    {
        Reset();
        view.Object.Scale = Vector3.One;
    }

    /// <summary>
    /// Gains speed for one frame. True when the frame's way reaches the cell; the node then gains once more for the next
    /// cell.
    /// </summary>
    /// <param name="distance">The frame's way in the world.</param>
    public bool UpdateVelocity(QZ_GameNerraNode view, QZ_GameNerraBlock target, out float distance)
    {
        var config = QZ_DroppingConfiguration.Instance;
        var dt = QZ_NerraTimer.deltaTime;
        var points = Fall(ref view.DroppingVelocity, dt, config.NodeStartVel, config.NodeDropAcc, config.NodeDropMaxVel);
        // Points become world units through the parent's scale, so the node must have a parent.
        distance = view.Object.Parent!.VectorToWorld(new Vector3(0, points, 0)).Y;
        var way = target.Object.WorldPosition - view.Object.WorldPosition;
        // Compares squares, which saves the root. A way that ends exactly on the cell does not
        // count as reaching it yet.
        return way.X * way.X + way.Y * way.Y < distance * distance;
    }

    /// <summary>Shortens the frame's way where it would lead into the node below, which may be slower or have started later.</summary>
    public void KeepAbove(QZ_GameNerraNode view, QZ_GameNerraBlock target, QZ_GameNerraNode below, ref float distance)
    {
        const float level = 0.01f;
        var height = view.Object.WorldPosition.Y;
        var cell = view.Object.Parent!.VectorToWorld(new Vector3(QZ_GameNerraBoard.BLOCK_SIZE, 0)).Y;
        // Only a node that goes down to its cell is held back. In a teleport, or with a target at
        // about its own height, the gap below says nothing about its way.
        if (_doingTelePotType != TeleportDoingType.None || height - target.Object.WorldPosition.Y < level * cell)
            return;
        // The gap between the two nodes, one cell being their own size. With a cell of 1, heights
        // of 5 and 3.8 leave 0.2, so a way of 0.5 is cut to 0.2. Overlapping nodes give 0, never a
        // way back up.
        var room = MathF.Max(0, height - below.Object.WorldPosition.Y - cell);
        if (room >= distance)
            return;
        distance = room;
        view.DroppingVelocity = MathF.Min(view.DroppingVelocity, below.DroppingVelocity);
    }

    /// <summary>The points that something falls in a time, and its speed at the end.</summary>
    public static float Fall(ref float speed, float dt, float start, float acceleration, float max)
    {
        // A speed below the start speed is lifted to it, so a node left at 0 falls at once. start
        // must not exceed max, or Clamp throws.
        var v = Math.Clamp(speed, start, max);
        speed = MathF.Min(v + dt * acceleration, max);
        if (v + dt * acceleration <= max)
            return v * dt + acceleration * dt * dt / 2;
        // The top speed is reached within the time: accelerate up to it, then go on evenly. With v
        // 100, acceleration 1000, max 150 and dt 0.1, gaining is 0.05, and the way is 6.25 + 7.5 =
        // 13.75. An acceleration of 0 returns above, so this does not divide by zero.
        var gaining = (max - v) / acceleration;
        return v * gaining + acceleration * gaining * gaining / 2 + max * (dt - gaining);
    }

    /// <summary>Moves the view by the frame's way towards its cell.</summary>
    public TeleportFlags UpdateNodePosition(QZ_GameNerraNode view, QZ_GameNerraBlock target, float distance)
    {
        var flags = TeleportFlags.None;
        if (_doingTelePotType == TeleportDoingType.Entering && Enter(view, target, ref distance))
            flags |= TeleportFlags.Entering;
        // Tested after Enter, which may just have switched to Leaving. One long frame can thus do
        // both and return both flags.
        if (_doingTelePotType == TeleportDoingType.Leaving && Leave(view, distance))
            flags |= TeleportFlags.Leaving;
        if (_doingTelePotType != TeleportDoingType.Entering)
            MoveTowards(view.Object, target.Object.WorldPosition, distance);
        return flags;
    }

    private static void MoveTowards(SceneObject view, Vector3 goal, float distance)
    {
        var place = view.WorldPosition;
        var way = goal - place;
        var length = MathF.Sqrt(way.X * way.X + way.Y * way.Y);
        // Ends exactly on the goal instead of overshooting. A length of 0 also takes that branch,
        // which avoids dividing by it.
        view.WorldPosition = distance < length ? place + way * (distance / length) : goal;
    }

    private bool Enter(QZ_GameNerraNode view, QZ_GameNerraBlock target, ref float distance)
    {
        var config = QZ_DroppingConfiguration.Instance;
        var before = _teleportDistance;
        _teleportDistance += distance;
        // True only in the call in which the total passes the mark, so the effect is due once per
        // passage.
        var crosses = before <= config.PlayTeleportEnteringDistance && _teleportDistance > config.PlayTeleportEnteringDistance;
        if (_teleportDistance >= config.TeleportEnterDistance)
        {
            // What is left of the frame's way goes on to Leave and MoveTowards. With an enter
            // distance of 0.5, a total of 0.45 and a way of 0.1, that is 0.05.
            distance = _teleportDistance - config.TeleportEnterDistance;
            // Starts one leave distance from the cell, so the node is full size just as it
            // arrives.
            view.Object.WorldPosition = target.Object.WorldPosition + Way(_teleportOutDir) * config.TeleportLeaveDistance;
            _doingTelePotType = TeleportDoingType.Leaving;
            _teleportDistance = 0;
        }
        else
        {
            view.Object.WorldPosition += Way(_teleportInDir) * distance;
            SetScale(view, config.TeleCurve.At(_teleportDistance / config.TeleportEnterDistance));
            distance = 0;
        }
        return crosses;
    }

    private bool Leave(QZ_GameNerraNode view, float distance)
    {
        var config = QZ_DroppingConfiguration.Instance;
        var before = _teleportDistance;
        _teleportDistance += distance;
        if (_teleportDistance >= config.TeleportLeaveDistance)
        {
            _doingTelePotType = TeleportDoingType.None;
            SetScale(view, 1);
        }
        else
            SetScale(view, config.TeleCurve.At(1 - _teleportDistance / config.TeleportLeaveDistance));
        // Runs the entering curve backwards, from 1 down to 0, so the node grows as it had shrunk.
        return before <= config.PlayTeleportLeavingDistance && _teleportDistance > config.PlayTeleportLeavingDistance;
    }

    private static void SetScale(QZ_GameNerraNode view, float scale) => view.Object.Scale = new Vector3(scale, scale, 1);

    /// <summary>
    /// Directions after Right have no way, so the node stays in place for them.
    /// </summary>
    private static Vector3 Way(PuzzleDir dir) =>
        dir <= PuzzleDir.Right ? new Vector3(QZ_NerraDirUtility.ToVector2(dir), 0) : Vector3.Zero;
}
