/*
 * Spreads news of ranks, shares, log-in and friends over MarloEventManager. Handlers of one raise
 * share the same score list.
 */
using TamselFramework;

public sealed record FetchRankCompleteEvent(List<FriendScore> scores, string levelID) : MarloGameEvent;
public sealed record ShareFinishedEvent(FacebookShareMode mode) : MarloGameEvent;

public sealed record FacebookLogInEvent : MarloGameEvent;
public sealed record FetchUserDetailCompleteEvent : MarloGameEvent;
public sealed record SetFriendInfoEvent : MarloGameEvent;
