namespace Tavik.Visual;

// Art settings that are shown for a while, wherever the camera is.
public partial class ArtSettingManager
{
    struct DirectArtsettingData
    {
        public ArtSetting artsetting;
        public int priority;
        public Curve animationCurve;
        public float durationInv;
        public float startTime, endTime;            // seconds of game time, or of real time if `useScaledTime` is off
        public bool isPlayingForward;               // true while it fades in
        public bool isStopAtEndTime;
        public bool useScaledTime;

        public readonly float Now => useScaledTime ? Clock.Now : Clock.UnscaledNow;

        /// How strongly the look shows now. A fade without a duration is over as soon as it begins.
        public readonly float Weight
        {
            get
            {
                float share = float.IsFinite(durationInv) ? (Now - startTime) * durationInv : 1;
                if (!isPlayingForward) share = 1 - share;
                return (animationCurve is null ? Math.Clamp(share, 0, 1) : animationCurve.At(share)) * artsetting.blendFactor;
            }
        }
    }

    readonly List<DirectArtsettingData> directArtsettings = new();
    readonly List<DirectArtsettingData> snapShotArtsetting = new();     // set aside while a menu covers the screen

    /// With `isFadeInOut`, the look ends with its curve; otherwise, it stays until it is faded out or removed.
    public static void AddDirectArtSetting(ArtSetting artsetting, bool isFadeInOut)
    {
        var manager = singleton;
        if (manager == null || !manager.IsEnabledByQuality || artsetting == null) return;
        var played = new DirectArtsettingData
        {
            artsetting = artsetting,
            priority = artsetting.priority,
            animationCurve = artsetting.blendCurve,
            durationInv = 1 / artsetting.duration,
            isPlayingForward = true,
            isStopAtEndTime = isFadeInOut,
            useScaledTime = CinematicManager.isInCinematic && !PauseManager.IsPaused,
        };
        played.startTime = played.Now;
        played.endTime = played.startTime + artsetting.duration;
        manager.directArtsettings.Add(played);
        manager.directArtsettings.OrderByDescendingCustom(static each => each.priority);
    }

    /// Fades the look out, from the strength that it has reached.
    public static void FadeOutDirectArtSetting(ArtSetting artsetting)
    {
        var manager = singleton;
        if (manager == null || !manager.IsEnabledByQuality || artsetting == null) return;
        var list = manager.directArtsettings;
        for (int i = 0, left = list.Count; left > 0; left--)
        {
            var played = list[i];
            if (played.artsetting != artsetting)
            {
                i++;
                continue;
            }
            list.RemoveAt(i);
            float now = played.Now;
            played.startTime = now - MathF.Max(0, played.endTime - now);
            played.endTime = played.startTime + artsetting.duration;
            (played.priority, played.animationCurve) = (artsetting.priority, artsetting.blendCurve);
            (played.isPlayingForward, played.isStopAtEndTime) = (false, true);
            list.Add(played);
        }
    }

    /// Removes the look at once.
    public static void RemoveEffectOfArtSetting(ArtSetting artsetting)
    {
        var manager = singleton;
        if (manager == null || !manager.IsEnabledByQuality) return;
        for (int i = 0; i < manager.directArtsettings.Count; i++)
        {
            if (manager.directArtsettings[i].artsetting != artsetting) continue;
            manager.directArtsettings.RemoveAt(i);
            ForceUpdateArtsetting();
            return;
        }
    }

    /// Sets the looks aside while a menu covers the screen. Only those of the HUD and the camera stay.
    public static void TemporaryResetDirectArtsetting()
    {
        if (singleton is not { } manager || manager == null) return;
        for (int i = 0; i < manager.directArtsettings.Count;)
        {
            var played = manager.directArtsettings[i];
            if (played.artsetting != null && IsOfHudOrCamera(played.artsetting)) i++;
            else
            {
                manager.snapShotArtsetting.Add(played);
                manager.directArtsettings.RemoveAt(i);
            }
        }
        ForceUpdateArtsetting();
    }

    public static void ReApplyTempResetDirectArtsetting()
    {
        if (singleton is not { } manager || manager == null) return;
        foreach (var played in manager.snapShotArtsetting)
            if (played.artsetting != null && (played.artsetting.Object.ActiveInHierarchy || played.artsetting.Object.IsTemplate)) manager.directArtsettings.Add(played);
        manager.snapShotArtsetting.Clear();
    }

    internal static bool IsOfHudOrCamera(ArtSetting setting) =>
        PlayerUI.Current.Is(out var hud) && setting.Transform.IsWithin(hud.Transform) || PlayerCamera.singleton.Is(out var camera) && setting.Transform.IsWithin(camera.Transform);

    void BlendDirectArtSettings()
    {
        for (int i = directArtsettings.Count - 1; i >= 0; i--)
        {
            var played = directArtsettings[i];
            if (played.artsetting != null && !(played.isStopAtEndTime && played.endTime <= played.Now)) continue;
            directArtsettings.RemoveAt(i);
            IsLookOutdated = true;                  // the next frame is blended without it
        }
        for (int i = 0; i < directArtsettings.Count; i++)
        {
            CopyArtSettingTo(directArtsettings[i].artsetting, END);
            BlendArtSetting(directArtsettings[i].Weight);
        }
    }
}
