namespace Tavik.Helpers;

// Routines that switch a collider on again once nothing is in its way. They check five times a second.
// The parameter `layer` is the number of a layer, not a mask.
public static partial class TavikGameObject
{
    const float Pause = 0.2f, CastDistance = 0.1f;

    /// Switches the collider off until its box touches nothing on the layer.
    public static IEnumerator<Wait> TurnOnCollisionIfNotTouchingLayer(BoxCollider col, int layer)
    {
        col.Enabled = false;
        while (IsTouching(col, layer)) yield return Wait.Seconds(Pause);
        col.Enabled = true;
    }

    public static IEnumerator<Wait> TurnOnGameObjectIfNotTouchingLayer(BoxCollider col, int layer)
    {
        col.Object.Active = false;
        while (IsTouching(col, layer)) yield return Wait.Seconds(Pause);
        col.Object.Active = true;
    }

    static bool IsTouching(BoxCollider col, int layer) =>
        Physics.BoxCast(col.Transform.Position.Flat() + col.offset, col.size, 90, -Vector2.UnitY, CastDistance, LayerMask.Of(layer), out _);

    /// Calls the action once the collider's box touches nothing on the layer. The first check comes after a moment, never during the call.
    public static IEnumerator<Wait> ApplyActionIfCollisionIfNotTouchingLayer(Collider col, int layer, Action toApply)
    {
        var size = col.Bounds.Size;
        do yield return Wait.Seconds(Pause);
        while (Physics.BoxCast(col.Bounds.Center, size, 0, -Vector2.UnitY, CastDistance, LayerMask.Of(layer), out _));
        toApply?.Invoke();
    }

    public static IEnumerator<Wait> IgnoreCollisionBetweenTwoCollider(Collider col1, Collider col2, float duration, Action performAtEnd = null) =>
        IgnoreCollisionBetweenColliders([col1], col2, duration, performAtEnd);

    public static IEnumerator<Wait> IgnoreCollisionBetweenColliders(Collider[] colTab, Collider col2, float duration, Action performAtEnd = null)
    {
        IgnoreCollisionBetweenColliders(colTab, col2, true);
        yield return Wait.Seconds(duration);
        IgnoreCollisionBetweenColliders(colTab, col2, false);
        performAtEnd?.Invoke();
    }

    public static void IgnoreCollisionBetweenColliders(Collider[] colTab, Collider col2, bool ignoreValue)
    {
        foreach (var col in colTab)
            if (col != null && col2 != null) Physics.Ignore(col, col2, ignoreValue);
    }
}
