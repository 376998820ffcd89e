/*
 * Puts an animated character on a floor for the tests that derive from this class. Figure
 * describes a skeleton, and Looks bakes it in memory, registers the result in
 * CustomAnimator.AllAnimators and builds the graphics child that shows it. The baked data must be
 * registered before that child is made, since the two are joined only by the skeleton's name.
 * Derived tests then change the state through Play.
 */
using Brondelix.Content;

/// A character on a floor, whose clips move a bone that carries him along.
public abstract class ActorTest : BodyTest
{
    protected readonly Custom2DController actor;
    protected readonly AnimationEventsHandler events;

    protected ActorTest()
    {
        EngineObject.DestroyNow(hero.Object);
        Floor(-200, 200);
        actor = Make(new(0, 0.1f, 0), c =>
        {
            c.graphics = Looks(c.Transform);
            (c.animationForceXValue, c.animationForceYValue) = (1, 1);
        });
        events = actor.AnimationEventHandler;
        // Gives him time to come down from height 0.1 and stand before a test begins.
        Wait(0.5f);
    }

    static Skeleton Figure()
    {
        var figure = new Skeleton { Name = "Actor", drawingScale = 1 };
        figure.AddBone("root");
        figure.AddBone("TavikBox", "root");
        // Hangs on the root and not on TavikBox, so clips that move the box leave it at (2, 4).
        figure.AddBone("FXbone", "root", 2, 4);
        figure.AddClip("Rest", 1, loops: true);
        figure.AddClip("Aside", 1, loops: true).Move("TavikBox", (0, 3, 0));
        figure.AddClip("Step", 0.5f).Move("TavikBox", (0, 0, 0, Ease.Linear), (0.4f, 3, 0));
        figure.AddClip("Sink", 0.5f).Move("TavikBox", (0, 0, 0, Ease.Linear), (0.4f, 0, -3));
        figure.AddClip("Rise", 0.5f).Move("TavikBox", (0, 0, 0, Ease.Linear), (0.4f, 0, 3));
        // Hold keeps the box at 0 until 0.2 seconds, then puts it at 30 in one jump.
        figure.AddClip("Vault", 0.5f).Move("TavikBox", (0, 0, 0, Ease.Hold), (0.2f, 30, 0, Ease.Hold));
        figure.AddClip("Point", 1, loops: true).Turn("FXbone", (0, 30));
        return figure;
    }

    protected static SceneObject Looks(Transform parent)
    {
        var figure = Figure();
        var baker = SceneObject.Template("Baker").With<SkeletonRenderer>(shown => shown.skeleton = figure).With<CustomAnimator>().Get<CustomAnimator>();
        baker.ParseAllSkeletonData(out _, out _);
        baker.RegisterInitialMesh();
        baker.SerializeAllMeshes();
        baker.skeletonDataAssetName = figure.Name;
        // With the name marked as loading and the data stored under its hash, the character finds
        // its frames in memory.
        CustomAnimator.AllAnimators.skeletonDataAssetLoading.Add(figure.Name);
        CustomAnimator.AllAnimators.allAnimators[Animator.Hash(figure.Name)] = baker.allAnimsData;

        var graph = new AnimatorGraph().Float("DesiredSpeedX").Float("SpeedX");
        var layer = graph.Layer("Base");
        // Without tracks the states give only name and time, so all movement comes from the baked
        // frames.
        foreach (var clip in figure.clips) layer.State(clip.Name, clip.WithoutTracks());
        layer.State("Birth", figure.clips.Find(clip => clip.Name == "Step").WithoutTracks(), "Birth");
        return new SceneObject("Graphics", parent).With<MeshRenderer>().With<Animator>(a => a.graph = graph)
            .With<CustomAnimator>(shown => (shown.skeletonDataAssetName, shown.forceUpdateEvenNotVisible) = (figure.Name, true))
            .With<AnimationEventsHandler>(e => e.eventSound = e.Transform);
    }

    protected void Play(string state, float seconds)
    {
        actor.Animator.Play(state);
        Wait(seconds);
    }
}
