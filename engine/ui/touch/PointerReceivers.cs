using System.Numerics;

namespace Engine;

// Each event goes to the nearest object, from what was touched upwards, that has a receiver for it, and there to every receiver.

/// <summary>Is called when the pointer goes down on its object.</summary>
public interface IPointerDown
{
    void OnPointerDown(PointerEvent pointer);
}

/// <summary>Is called when the pointer that went down on its object goes up, wherever that is, or begins to drag something else.</summary>
public interface IPointerUp
{
    void OnPointerUp(PointerEvent pointer);
}

/// <summary>Is called when the pointer went down and up on its object.</summary>
public interface IPointerClick
{
    void OnPointerClick(PointerEvent pointer);
}

/// <summary>Is called when the pointer comes over its object or anything below it, and when it leaves.</summary>
public interface IPointerHover
{
    void OnPointerEnter(PointerEvent pointer);

    void OnPointerExit(PointerEvent pointer);
}

/// <summary>Is called when the pointer moves on while it is down. What was pressed below it then gets no click.</summary>
public interface IPointerDrag
{
    /// <summary>Asked once, when the pointer has moved far enough. False leaves the drag to a parent.</summary>
    bool WantsDrag(Vector2 moved);

    void OnDragStart(PointerEvent pointer);

    void OnDrag(PointerEvent pointer);

    void OnDragEnd(PointerEvent pointer);
}

/// <summary>Is called when the wheel is turned over its object.</summary>
public interface IPointerScroll
{
    void OnScroll(PointerEvent pointer);
}
