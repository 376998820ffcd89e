using static AdditionalMenuData;
using static AssetBundleCustomManager;

namespace Brondelix.Content;

/// The screen after a level. The heroes hop onto their pots from the last to the first, the rank slams down, and the totals are counted up.
public sealed class LevelEndScreen : ContentPart
{
    const string Name = "Adv_LevelEnd";
    const float FirstHopTime = 0.35f, HopInterval = 0.24f, RankSlamTime = 1.75f, Length = 3; // seconds

    public static AdditionalMenuData Entry => new() { menuType = AdditionalMenuType.LevelEnd, assetbundletype = AssetBundleType.Specific, bundleName = Name };

    public override void Add(Pack pack)
    {
        var root = Template(Name);
        var screen = root.Add<AdventureEndOfLevel>();
        var show = screen.phase1Object = new SceneObject("Show", root.Transform);
        var eye = HarvestStage.Build(screen, show);
        var canvas = screen.menuGameObject = new SceneObject("Canvas", show.Transform)
            .With<Canvas>().With<CanvasScaler>(s => s.fitsWholePage = true).With<CanvasGroup>();
        ResultSheets.Build(screen, canvas.Part("Page").Put(0, 0, 1280, 720));
        show.With<EndOfLevelCues>().PlaysOnce(Show());
        show.WithAmbience(Ambience.Harvest);
        screen.phase2ArtSettings = show.Get<Tavik.Visual.ArtSetting>();

        screen.camTarget = eye.Add<CameraTargetEditor>();
        screen.curtain = new SceneObject("Curtain", root.Transform).With<Canvas>(c => c.sortingLayer = 5).Part("Night")
            .With<Image>(i => (i.color, i.takesPointer) = (Palette.Night, false)).With<CanvasGroup>(g => g.alpha = 0).Get<CanvasGroup>();
        Sounds(screen);
        pack.Bundle(EnsureBundlePath(AssetBundleType.Specific, Name), root);
    }

    static void Sounds(AdventureEndOfLevel s)
    {
        (s.openingSound, s.purseSound) = ("Music_Harvest", "UI_Menu_Score_Purse");
        s.bronzeMedalSound = s.silverMedalSound = s.goldMedalSound = s.jadeMedalSound = "UI_Menu_Rank_Roll";
        s.bronzeMedalPt2Sound = s.silverMedalPt2Sound = "UI_Menu_Rank_Fair";
        (s.goldMedalPt2Sound, s.jadeMedalPt2Sound) = ("UI_Menu_Rank_Good", "UI_Menu_Rank_Best");
    }

    static Clip Show()
    {
        var clip = new ObjectClip("Show", Length);
        for (int place = 0; place < 4; place++) HarvestStage.AddHop(clip, place, FirstHopTime + (3 - place) * HopInterval);
        clip.Switch("Petals", (0, false), (RankSlamTime, true));
        ResultSheets.AddReveal(clip, "Canvas/Page/", RankSlamTime);
        Cue(FirstHopTime, nameof(AdventureEndOfLevel.AnimPhase1Character));
        Cue(RankSlamTime - 0.55f, nameof(AdventureEndOfLevel.LaunchRankSound));
        Cue(RankSlamTime, nameof(AdventureEndOfLevel.LaunchRankSoundPart2));
        Cue(RankSlamTime + 0.1f, nameof(AdventureEndOfLevel.CheckAchievement));
        Cue(RankSlamTime + 0.2f, nameof(AdventureEndOfLevel.EnableContinueOnPhase1));
        return clip;

        void Cue(float time, string operation) => clip.Call(time, nameof(EndOfLevelCues.Cue), operation);
    }
}

static class OneShotClips
{
    /// Adds an animator that plays the clip once, even in a pause.
    public static Animator PlaysOnce(this SceneObject o, Clip clip)
    {
        var graph = new AnimatorGraph { Name = clip.Name };
        graph.Layer("Base").State(clip.Name, clip);
        return o.With<Animator>(a => (a.graph, a.unscaled) = (graph, true)).Get<Animator>();
    }
}
