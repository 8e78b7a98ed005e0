namespace Engine;

// A component that takes pointer events says so by these interfaces. An event goes to the front-most graphic's object,
// or else to its nearest parent with such a component.

public interface IPointerDown { void HandlePointerDown(PointerEvent e); }

/// <summary>The end of a press: the pointer came up, or began to drag something else.</summary>
public interface IPointerUp { void HandlePointerUp(PointerEvent e); }
public interface IPointerClick { void HandlePointerClick(PointerEvent e); }
public interface IDragBegin { void HandleDragBegin(PointerEvent e); }
public interface IDrag { void HandleDrag(PointerEvent e); }
public interface IDragEnd { void HandleDragEnd(PointerEvent e); }

/// <summary>Drags of this object begin after another way than <see cref="Input.DragThreshold"/>; a shorter slip is still a click.</summary>
public interface IDragThreshold { float DragThreshold { get; } }

/// <summary>The wheel was turned; one step up is 1.</summary>
public interface IPointerWheel { void HandlePointerWheel(PointerEvent e, float steps); }
