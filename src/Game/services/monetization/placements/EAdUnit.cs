namespace Quarvel.Air.Monetization;

/// <summary>The kinds of ad: one that the player asks for and that pays, and one that comes by itself.</summary>
public enum EAdUnit : byte { RewardedVideo, Interstitial, Count }
