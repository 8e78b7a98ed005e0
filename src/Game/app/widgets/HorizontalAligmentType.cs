/// <summary>
/// Names the side or middle to which QZ_TextSpacing aligns a line.
/// </summary>
public enum HorizontalAligmentType { Left, Center, Right }
