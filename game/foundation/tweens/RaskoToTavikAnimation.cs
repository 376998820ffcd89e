namespace RaskoToTavikLib;

/// Tweens that know characters: they push, turn and spin them, fade them and make them blink.
public static class RaskoToTavikAnimation
{
    public static IEnumerator<Wait> ApplyForce(CustomBehavior toMove, Vector2 force, float duration, Curve forceCurve = null, bool checkIfGrounded = false) => throw new NotImplementedException();
    public static IEnumerator<Wait> UnFreezeAnim(Custom2DController controller2D, float time) => throw new NotImplementedException();
    public static IEnumerator<Wait> UnFreezePhysic(Custom2DController controller2D, float time) => throw new NotImplementedException();
}
