namespace Brondelix.Engine;

/// When its object is switched off or destroyed, a copy of it stays for a moment, sinks and fades.
/// So menus fade softly, although for all code they are gone at once. An object that can't be seen leaves no copy.
public sealed class Afterimage : Behaviour
{
    record struct FadingCopy(SceneObject Copy, Transform Parent, int Index, float Seconds, Vector2 Drift, float Alpha, float Elapsed = -1);

    static readonly List<FadingCopy> fading = new();

    public float seconds = 0.14f;                   // in real time, even in a pause
    public Vector2 drift = new(0, -14);             // units that it moves meanwhile

    int shownInFrame;

    public override void OnEnabled() => shownInFrame = Clock.Frame;

    public override void OnDisabled()
    {
        if (!Enabled || Clock.Frame == shownInFrame || Transform.Parent is not { Object: { InPlay: true, IsDying: false } } parent || CanvasGroup.AlphaOf(Object) <= 0) return;
        var picture = Copying.CopyTree(Object, Scene.None, activeAbove: true);
        KeepOnlyVisuals(picture);
        (picture.Name, picture.Active) = ("Afterimage", true);
        var group = picture.GetOrAdd<CanvasGroup>();
        group.takesInput = group.blocksInput = false;
        fading.Add(new(picture, parent, Transform.SiblingIndex, seconds, drift, group.alpha));
    }

    static void KeepOnlyVisuals(SceneObject copy)
    {
        copy.components.RemoveAll(static component => component is not (Engine.Transform or CanvasRect or CanvasGroup or Mask or Canvas or Image or Text));
        foreach (var child in copy.Transform) KeepOnlyVisuals(child.Object);
    }

    // Adds new copies to their parents only now, not when an object is switched off:
    // at that moment, a loop over the parent's children may be running, and a new child would make it throw.
    internal static void FadeAll()
    {
        for (int i = fading.Count - 1; i >= 0; i--)
        {
            var each = fading[i];
            if (each.Parent == null || each.Copy == null || each.Elapsed >= each.Seconds)
            {
                DestroyNow(each.Copy);
                fading.RemoveAt(i);
                continue;
            }
            if (each.Elapsed < 0)
            {
                each.Copy.Transform.SetParent(each.Parent, keepWorld: false);
                each.Copy.Transform.SiblingIndex = each.Index;
            }
            fading[i] = each = each with { Elapsed = MathF.Max(each.Elapsed, 0) + Clock.UnscaledDelta };
            each.Copy.Get<CanvasGroup>()!.alpha = each.Alpha * (1 - each.Elapsed / each.Seconds);
            each.Copy.Transform.LocalPosition += (each.Drift * Clock.UnscaledDelta / each.Seconds).WithZ(0);
        }
    }
}
