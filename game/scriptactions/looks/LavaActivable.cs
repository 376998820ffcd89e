/*
 * Fades the alpha of a mesh and the speed of its flow together between 0 and 1: OnWake looks up
 * both components once, OnEnter fixes the start time and direction, and OnFrame sets the heat
 * until the blend is done.
 */
using Tavik.Visual;

namespace ScriptActions;

/// Makes lava hot and flowing, or cold and still.
public class LavaActivable : ScriptAction
{
    public ScriptVariable<SceneObject> target = new();
    public ScriptVariable<bool> activate = true;                // true: hot; false: cold
    public float durationTransition;                            // seconds; 0: at once

    MeshBuilderV3 surface;
    LavaScroller flow;
    float startTimeBlend;
    bool isHeating;

    public override void OnWake()
    {
        if (ObjectOf(target).Is(out var lava)) (surface, flow) = (lava.Get<MeshBuilderV3>(), lava.Get<LavaScroller>());
    }

    public override void OnEnter() => (startTimeBlend, isHeating) = (Clock.Now, activate.value);

    public override void OnFrame()
    {
        float share = CameraBlends.Progress(Clock.Now - startTimeBlend, durationTransition);
        // Heating runs from 0 to 1 and cooling from 1 to 0, whatever the heat was on entering.
        Glow(CameraBlends.BlendSmoothly(isHeating ? 0 : 1, isHeating ? 1 : 0, share));
        if (share >= 1) Finish();
    }

    void Glow(float heat)
    {
        if (surface != null)
        {
            surface.myColor = surface.myColor.WithAlpha(heat);
            surface.CompleteBuildMesh(false);
        }
        if (flow != null) flow.speedMultiply = heat;
    }
}
