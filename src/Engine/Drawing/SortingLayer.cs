namespace Engine;

/// <summary>From back to front.</summary>
public enum SortingLayer { Default, Top, PopUpMenu, Curtain, Overlay }
