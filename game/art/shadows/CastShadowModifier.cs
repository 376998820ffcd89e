/*
 * Flattens and tints a sprite once at the start, then only switches it on or off: nothing fades
 * gradually. Each way to show or hide it ends in `Show`, but only `FadeIn` heeds `forceHidden`.
 * `OnFrame` can hide the shadow but doesn't bring it back after a landing.
 */
namespace Tavik.Visual;

/// The shadow under a standing character. It vanishes by itself when the character leaves the ground, but other code must show it again.
public class CastShadowModifier : Behaviour
{
    const float Flatness = 0.75f;

    public struct CastShadowMidifierStruct
    {
        public float scaleFadeOut, scaleFadeIn;
        public Color color;
        public float speed;
    }

    public SpriteRenderer sprite;
    public CastShadowMidifierStruct shadowParams;
    public FollowGroundNoRaycast followGroundNoRaycast;
    public bool forceHidden;

    public override void OnStart()
    {
        (followGroundNoRaycast, sprite) = (Get<FollowGroundNoRaycast>(), Get<SpriteRenderer>());
        // With `scaleFadeIn` at 2, the scale becomes (2, 1.5, 2).
        Transform.LocalScale = new Vector3(1, Flatness, 1) * shadowParams.scaleFadeIn;
        if (sprite != null) sprite.color = shadowParams.color;
    }

    public override void OnFrame()
    {
        if (followGroundNoRaycast != null && followGroundNoRaycast.controllerToFollow.Is(out var character) && (!character.GetIsGrounded() || character.IsJumping)) Hidden();
    }

    public void ShowShadow() => FadeIn();
    public void HideShadow() => FadeOut();
    public void HideShadowInstant() => Hidden();

    public void FadeIn()
    {
        if (!forceHidden) Show(true);
    }

    public void FadeOut() => Hidden();
    public void Hidden() => Show(false);

    public void ForceHidden(bool force)
    {
        // Goes past `FadeIn`, which would still see the old `forceHidden`. Lifted in mid-air, the
        // shadow shows until `OnFrame` hides it.
        Show(!force);
        forceHidden = force;
    }

    void Show(bool shown)
    {
        if (sprite != null) sprite.Enabled = shown;
    }
}
