using Brondelix.Content;
using Brondelix.Content.Puppets;

public static class Characters
{
    /// How much time sixty animated heroes on screen add to a frame: fifteen of each kind of hero.
    public static void SixtyBakedHeroes()
    {
        GlobalParam.GlobalGameParam = GameTuning.Game;
        new SceneObject("Managers").Add<DelayableManager>();
        var skeletons = Cast.Heroes.Select(name => Cast.Make(name).MakeSkeleton(name)).ToArray();
        foreach (var skeleton in skeletons) BakeAnimations(skeleton);

        var empty = Measure.TimeRounds(() => GameLoop.RunFrame(1 / 60.0));
        for (int i = 0; i < 60; i++) Show(skeletons[i % 4]);
        var full = Measure.TimeRounds(() => GameLoop.RunFrame(1 / 60.0));
        Measure.Print("a frame with 60 baked characters", full.Minus(empty));
        var drawn = Scenes.Active.Roots[1].Get<MeshRenderer>();
        Console.WriteLine($"  {drawn.SharedMesh.VertexCount} points each");
    }

    static void BakeAnimations(Skeleton skeleton)
    {
        var baker = SceneObject.Template(skeleton.Name).Add<CustomAnimator>();
        baker.skeletonDataAssetName = skeleton.Name;
        baker.skeletonAnimator = baker.Object.Add<SkeletonRenderer>();
        baker.skeletonAnimator.skeleton = skeleton;
        baker.ParseAllSkeletonData(out int frames, out int points);
        Console.WriteLine($"  {skeleton.Name}: {frames} frames, {points / frames} points, {baker.allAnimsData.GetSize() / 1e6:0.0} MB");
        CustomAnimator.AllAnimators.skeletonDataAssetLoading.Add(skeleton.Name);
        baker.Sync_LoadScriptableObject(new AnimData { data = baker.allAnimsData });
    }

    static void Show(Skeleton skeleton)
    {
        var o = new SceneObject(skeleton.Name);
        o.Add<MeshRenderer>();
        var animator = o.Add<Animator>();
        animator.graph = new();
        animator.graph.Float("SpeedX").Trigger("Jumped");
        var layer = animator.graph.Layer("Base");
        layer.State("Run", skeleton.FindClip("Run").WithoutTracks()).To("Idle").When("SpeedX", Compare.Below, -1);
        layer.State("Idle", skeleton.FindClip("Idle").WithoutTracks()).To("Run").When("SpeedX", Compare.Above, 1);
        layer.FromAny("Run").When("Jumped");
        var baked = o.Add<CustomAnimator>();
        (baked.skeletonDataAssetName, baked.forceUpdateEvenNotVisible) = (skeleton.Name, true);
    }
}
