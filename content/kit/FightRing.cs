namespace Brondelix.Content;

/// Keeps a team inside its fight. Places are level coordinates, as in `LevelPart`.
public static class FightRing
{
    const float WallHeight = 400;                   // units: nobody gets over it
    const float GateHeight = 20;                    // units above the ground where the walls begin: the gates are below

    /// Invisible walls, `thick` units wide, at both ends. Heroes outside are put inside, and those inside are stopped `before` units in front of the walls.
    /// Set `forHeroes` if there are no gates below: it adds walls that reach the ground and stop only heroes.
    public static SceneObject Around(float left, float right, float ground, float thick, float? ceiling = null, float before = 0, bool forHeroes = false)
    {
        float top = ceiling ?? WallHeight + GateHeight;
        float middle = (left + right) / 2;
        var ring = LevelPart.At("Ring", middle, ground)
            .With<KeepHeroesInside>(k => (k.reach, k.ceiling, k.effect) = (middle - left - thick / 2 - before, ceiling ?? 0, HeroSpawnLights.Twinkle));
        foreach (float x in new[] { left, right })
        {
            ring.Child("Wall", o => o.At(x - middle, (top + GateHeight) / 2).OnLayer(Layers.Ground).Tagged(GroundTags.NotWall)
                .With<BoxCollider>(c => c.size = new(thick, top - GateHeight)));
            if (forHeroes)
                ring.Child("For heroes", o => o.At((x - middle) * (1 - before / (right - middle)), top / 2).OnLayer(Layers.OnlyPlayerGround)
                    .Tagged(GroundTags.NotWall).With<BoxCollider>(c => c.size = new(thick, top)));
        }
        return ring;
    }

    /// While it is activated, beaten heroes come back between these ends, on the storey at this height.
    public static SetRespawnModeActivable RespawnInside(float left, float right, float ground = 0)
    {
        if (!Scenes.FindFirst<RespawnPath>().Is(out var path))
            throw new ContentException($"The fight between {left} and {right} needs the level's safe places: call Heroes.Start before it");
        var (from, to, places) = (LevelPart.World(left, ground), LevelPart.World(right, ground), path.pathPoints);
        int inside = Enumerable.Range(0, places.Length).Where(i => places[i].X > from.X && places[i].X < to.X)
            .OrderBy(i => MathF.Abs(places[i].Y - from.Y)).FirstOrDefault(-1);
        if (inside < 0) throw new ContentException($"The fight between {left} and {right} has no safe place between its gates: pass one to Heroes.Start");
        return Place("Return inside").Add<SetRespawnModeActivable>(r => (r.targetIndex, r.modeOnDesactivate) = (inside, path.respawnMode));
    }
}
