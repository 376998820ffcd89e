/*
 * Checks how a baked character gets its frames when it comes out of a bundle. The constructor
 * bakes a small skeleton for a template and packs that template; the frames themselves lie in a
 * file of their own, beetle_animdata. Copy loads the template and makes a character from it, and
 * the frames are there once the game loop has run. They are kept in CustomAnimator.AllAnimators
 * for all characters of the skeleton, so a test can delete the file to see who still needs it.
 */
using Brondelix.Content;
using static Brondelix.Content.SceneBuilding;

/// Baked characters as the game gets them: out of their bundles.
public class BakedLoadingTests : ContentTest
{
    readonly SceneObject template;

    public BakedLoadingTests()
    {
        new SceneObject("Managers").Add<DelayableManager>();
        var skeleton = new Skeleton { Name = "Beetle" };
        skeleton.AddBone("root");
        skeleton.AddBone("horn", "root", 3, 1);
        skeleton.AddSlot("body", "root");
        skeleton.AddDrawing("body", "body", new(2, 2), new(1, 1));
        skeleton.AddClip("Idle", 1, loops: true).Move("root", (0, 0, 0), (0.5f, 0, 1));
        var graph = new AnimatorGraph();
        graph.Layer("Base").State("Idle", skeleton.FindClip("Idle").WithoutTracks());
        template = Template("Beetle").With<MeshRenderer>().With<Animator>(a => a.graph = graph).With<CustomAnimator>(c => c.skeletonDataAssetName = "Beetle")
            .Child("Lantern", lantern => lantern.With<BoneFollower>(f => f.boneName = "horn"));
        Build(pack =>
        {
            pack.Bake(skeleton, template);
            pack.Bundle("enemies/beetle", template);
        });
    }

    static CustomAnimator Copy() => EngineObject.Copy(Bundle.Load("enemies/beetle").Get<SceneObject>("Beetle")).Get<CustomAnimator>();

    [Fact]
    public void ASecondCharacterOfASkeletonLoadsNothing()
    {
        var first = Copy();
        GameLoop.RunFrames(1);
        Assert.Equal(4, first.MeshRenderer.SharedMesh.VertexCount);
        // Walks over a copy of the list, since closing a bundle may change Bundle.Opened. With the
        // bundles closed and the file deleted, only frames already in memory can serve the second
        // character.
        foreach (var bundle in Bundle.Opened.ToArray()) bundle.Close();
        File.Delete(Path.Combine(Bundle.Root, "anim_data/beetle_animdata"));
        var second = Copy();
        GameLoop.RunFrames(1);
        Assert.Same(first.CurrentAnimationData, second.CurrentAnimationData);
        Assert.True(second.initDone);
    }

    [Fact]
    public void ATemplateIsFilledOverSeveralFramesAndAgainAfterUnloading()
    {
        var loaded = Bundle.Load("enemies/beetle").Get<SceneObject>("Beetle");
        var host = new SceneObject("Host").Add<ClipPlayer>();
        // The second round shows that unloading leaves nothing behind that would keep the template
        // from being filled again.
        for (int round = 0; round < 2; round++)
        {
            // The filling runs as a coroutine, and the template can't run one itself, so another
            // object in the scene hosts it.
            var filling = host.Run(CustomAnimator.Async_FillAnimationData(loaded));
            Assert.True(GameLoop.RunUntil(() => !filling.IsRunning));
            Assert.Equal(["root", "horn"], Assert.Single(CustomAnimator.AllAnimators.allAnimators).Value.boneNamesIndex.Keys);
            CustomAnimator.UnFillAnimationData(loaded);
            Assert.Empty(CustomAnimator.AllAnimators.allAnimators);
        }
    }

    [Fact]
    public void AMissingBundleIsReportedOnceAndEndsASceneOpenedByItself()
    {
        File.Delete(Path.Combine(Bundle.Root, "anim_data/beetle_animdata"));
        Copy();
        // Ten frames give a failed load time to be tried and reported again; the count below shows
        // that it isn't.
        GameLoop.RunFrames(10);
        Assert.Contains("(AnimData)Anim Data AssetBundle not loaded : beetle_animdata", Errors);
        Assert.Equal(2, Errors.Count);
        Assert.Contains("beetle", App.ExitMessage, StringComparison.OrdinalIgnoreCase);
        Errors.Clear();
    }

    [Fact]
    public void AnyBoneCanCarryThings()
    {
        var beetle = Copy();
        GameLoop.RunFrames(2);
        // Idle moves the root only up and down, so the horn's x stays 3 whatever moment is shown.
        Assert.Equal(3, beetle.Transform.Find("Lantern").LocalPosition.X, 0.01f);
    }
}
