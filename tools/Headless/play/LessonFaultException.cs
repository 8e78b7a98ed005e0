namespace Headless;

/// <summary>A <see cref="Pupil"/> can't follow a lesson.</summary>
public sealed class LessonFaultException(string message) : Exception(message);
