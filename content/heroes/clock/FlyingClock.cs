namespace Brondelix.Content;

/// The dandelion clock that carries heroes where a level lets them fly. Its saddle and sparks have the rider's colours.
public static class FlyingClock
{
    const float Size = 0.5f;                        // scale of the drawings, as for heroes
    const float DrawingUnit = 1 / Drawing.UnitsPerWorldUnit;
    const float TopSpeed = 27, Drag = 7;            // units a second; a drag so low that the rider drifts on a little

    /// Gives a hero his clock and his values for flying.
    public static SceneObject WithFlyingClock(this SceneObject hero)
    {
        var (body, flight) = (hero.Get<PlayerControllerCustom>(), hero.Get<PlayerStateMachine>().flyMode);
        flight.FlyType = PlayerState_FlyMode.FlyMode_Type.MixNormalPlane;
        flight.objectFollowingPlayerPrefab = For(hero.Name);
        flight.newValuesOnActivation = new() { changeLlinearDrag = true, linearDrag = Drag };
        flight.speedX = flight.speedY = TopSpeed * Drag / body.runSpeed;
        (flight.maxAngle, flight.rotateSpeed, flight.goBackToIdentityRotationSpeed) = (14, 7, 7);
        flight.followObjectSpeed = 110;
        return hero;
    }

    static SceneObject For(string hero)
    {
        string coat = hero.ToLowerInvariant();
        var clock = Template(hero + " clock");
        var figure = new SceneObject("Figure", clock.Transform).Scaled(Size, Size);
        SceneObject Part(string name, SceneObject on, float x, float y, float z, string art) => new SceneObject(name, on.Transform)
            .At(x * DrawingUnit, y * DrawingUnit, z).Drawn("clock/" + art);

        var middle = new SceneObject("Middle", figure.Transform).At(0, -160 * DrawingUnit);
        var puff = Part("Puff", middle, 0, 0, 0.12f, "puff");
        var rudder = Part("Rudder", middle, -40, -120, 0.16f, "rudder");
        var stem = Part("Stem", middle, 30, -30, 0.1f, "stem");
        var lantern = Part("Lantern", stem, 316, 142, -0.01f, "lantern");
        var glow = Part("Glow", lantern, 0, -72, 0.12f, "glow");
        Part("Saddle", middle, 0, 142, 0.06f, "saddle-" + coat);
        var charge = new SceneObject("Charge", middle.Transform).Off();
        Part("Aura", charge, 0, 0, 0.2f, "aura");
        Part("Static", charge, 0, 0, 0.02f, "static-" + coat);
        foreach (var light in new[] { glow, charge.Transform.Find("Aura").Object }) light.Get<SpriteRenderer>().SharedMaterial = FarScenery.Shine(1);

        return clock.With<PlaySoundAndChangeVolume>(s =>
            (s.soundGroup, s.volumeDependingOnSpeed, s.inertia, s.fadeOutTime) = ("Clock_Wind_Lp", Curve.Line(0, 0.15f, TopSpeed, 1), 5, 0.3f))
            .With<DandelionClock>(c =>
            {
                (c.figure, c.puff, c.rudder, c.lantern, c.glow) = (figure.Transform, puff.Transform, rudder.Transform, lantern.Transform, glow.Transform);
                (c.puffLook, c.lanternLook) = (puff.Get<SpriteRenderer>(), lantern.Get<SpriteRenderer>());
                (c.calm, c.charged, c.bright, c.low) =
                    (Drawings.Art("clock/puff"), Drawings.Art("clock/puff-charged"), Drawings.Art("clock/lantern"),
                        Drawings.Art("clock/lantern-low"));
                (c.toScaleFeedBack, c.minFeedBackScale, c.maxFeedBackScale, c.timeToGoMax) = (charge.Transform, 0.7f, 1.25f, 1.6f);
                (c.toSpawn, c.toSpawnBig) = (DandelionClockEffects.Small(hero), DandelionClockEffects.BurstName(hero));
            });
    }
}
