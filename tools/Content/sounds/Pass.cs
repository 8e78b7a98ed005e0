/*
 * Picks a filter's output; All comes first and so is the default, with which a voice never tunes
 * its filters.
 */
namespace Content.Sounds;

public enum Pass { All, Low, Band, High }
