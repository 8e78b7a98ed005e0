/// <summary>The base of events that run in timed rounds.</summary>
public abstract class QZ_ActivityBase<T> : SimpleSingleton<T> where T : QZ_ActivityBase<T>, new()
{
    /// <summary>The numbers are saved.</summary>
    public enum EActivityState { None, Locked, Preparing, EnterRound, ClearingRound, ExitRound, WaitingCD }

    public abstract bool IsOpen { get; }

    public abstract bool IsLocked { get; }

    public abstract EActivityState CurrentState { get; }

    /// <summary>What an activity saves, in a file that has the name of the record's class. Times are Unix seconds.</summary>
    public abstract class QZ_ActivityRecord<TRecord> : VZ_UserData where TRecord : QZ_ActivityRecord<TRecord>, new()
    {
        public static readonly string LogTag = $"[{typeof(TRecord).Name}]";

        public EActivityState activityState;

        /// <summary>How many rounds have been started.</summary>
        public int roundIndex;

        /// <summary>The end is 0 during a round.</summary>
        public long roundStartTime, roundEndTime;

        public int roundLevel, roundScore;

        /// <summary>The record of the current player.</summary>
        public static TRecord Create()
        {
            var record = new TRecord();
            record.Init(VZ_UserStatusManager.Instance.GetCurrentUser());
            return record;
        }

        public override string GetFileName() => typeof(TRecord).Name;

        public override void Write(VZ_SaveWriter writer)
        {
            writer.Write(TagWithId("ActivityState"), (int)activityState);
            writer.Write(TagWithId("RoundIndex"), roundIndex);
            writer.Write(TagWithId("RoundStartTime"), roundStartTime);
            writer.Write(TagWithId("RoundEndTime"), roundEndTime);
            writer.Write(TagWithId("RoundLevel"), roundLevel);
            writer.Write(TagWithId("RoundScore"), roundScore);
        }

        public override void Read(VZ_SaveReader reader)
        {
            activityState = (EActivityState)reader.Read(TagWithId("ActivityState"), (int)activityState);
            roundIndex = reader.Read(TagWithId("RoundIndex"), roundIndex);
            roundStartTime = reader.Read(TagWithId("RoundStartTime"), roundStartTime);
            roundEndTime = reader.Read(TagWithId("RoundEndTime"), roundEndTime);
            roundLevel = reader.Read(TagWithId("RoundLevel"), roundLevel);
            roundScore = reader.Read(TagWithId("RoundScore"), roundScore);
        }
    }
}
