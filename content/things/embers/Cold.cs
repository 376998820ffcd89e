namespace Brondelix.Content;

/// Cold air freezes things that can't bear it: they stand in ice for three seconds.
public static class Cold
{
    const float FreezeTime = 3;                     // seconds

    /// Lets cold air freeze a thing of this size. `still` lists what stops meanwhile.
    public static SceneObject Freezes(this SceneObject thing, Vector2 size, Vector2 middle, params Behaviour[] still) => thing.Child("Cold", cold => cold
        .OnLayer(Layers.LavaToStone).At(middle.X, middle.Y).With<BoxCollider>(c => (c.size, c.IsTrigger) = (size, true))
        .With<ReactToFan>(r =>
        {
            (r.toSwitchOff, r.presets) = (still, thing.GetBelow<PixelShaderPresets>(true));
            (r.fxToSpawn, r.thawSound, r.returnToNormalTime) = (ClayEffects.Frost, "Ice_Thaw", FreezeTime);
        }));

    /// Makes the ice a platform as well: heroes can stand on it, and jump up through it.
    public static SceneObject BecomesAStep(this SceneObject thing, Vector2 size)
    {
        var step = new SceneObject("Ice", thing.Transform).OnLayer(Layers.Ground)
            .With<BoxCollider>(c => (c.size, c.offset) = (new(size.X, 0.8f), new(0, size.Y - 0.4f))).With<PlatformEffector>(p => p.arc = 150)
            .With<GroundFXInfo>(g => g.type = "Stone")
            .Child("Art", o => o.At(0, 0, -0.3f).Scaled(size.X / 5, size.Y / 4).Drawn("embers/clay/ice")).Off();
        // `presets` is null, so the thing keeps its colour: the ice already shows that it is frozen
        return thing.Tuned<Transform>(t => t.Find("Cold").Get<ReactToFan>()
            .Tuned(r => (r.toShow, r.body, r.presets) = ([step], thing.Get<RigidBody>(), null)));
    }
}
