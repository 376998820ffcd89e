namespace Brondelix.Engine;

// Finds what is under the pointer on a canvas: the last thing drawn there.
public sealed partial class Canvas
{
    /// The camera that shows this canvas; null for a canvas over the screen.
    internal Camera? ViewingCamera => Root is { kind: CanvasKind.InWorld } root ? (root.camera != null ? root.camera : Camera.Main) : FittedCamera;

    /// Higher for a canvas that is drawn later.
    internal (float, int, int) Rank => (ViewingCamera.Is(out var eye) ? eye.depth : float.MaxValue, sortingLayer, order);

    internal SceneObject? ObjectAt(Vector2 screenPoint)
    {
        var eye = ViewingCamera;
        if (eye == null ? !LiesOverScreen : !eye.IsOn || !IsInView) return null;
        return ObjectAt(Transform, screenPoint, eye);
    }

    SceneObject? ObjectAt(Transform at, Vector2 screenPoint, Camera? eye)
    {
        if (at != Transform && at.Get<Canvas>() is { IsOn: true }) return null;
        if (at.Get<Mask>() is { IsOn: true } && !at.Object.GetOrAdd<CanvasRect>().Contains(screenPoint, eye)) return null;
        for (int i = at.ChildCount - 1; i >= 0; i--)
            if (at.Child(i).Object.Active && ObjectAt(at.Child(i), screenPoint, eye).Is(out var found)) return found;
        bool stops = at.Get<Graphic>() is { IsOn: true, takesPointer: true } graphic && graphic.Box.Contains(screenPoint, eye);
        return stops && CanvasGroup.BlocksInput(at.Object) ? at.Object : null;
    }
}
