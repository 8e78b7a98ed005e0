/// <summary>
/// Starting state of board elements; PopableStatusFactory passes None to them.
/// </summary>
public enum NodeState { None = -1, Count = 0 }
