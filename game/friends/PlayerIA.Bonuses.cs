// How computer-controlled heroes gather bonuses. Each of them goes for a bonus or for another hero.
// The choice depends on the distance, and on how important the level makes each bonus and each hero.
public partial class PlayerIA
{
    public float bonusImportanceRatio = 5;                      // the higher this is, the more this hero prefers bonuses to other heroes: squared distances to bonuses are divided by it

    const int MAX_PEACH = 9;                                    // fruits that a basket holds
    const float WorthlessScore = float.MaxValue, WorthlessHeroScore = float.MaxValue / 10;

    public bool FullBabyPeach() => FruitBasketManager.CurrentFruitBasketManager.Is(out var baskets) && baskets.GetFruitCount(controller.Object) >= MAX_PEACH;

    // In levels where fruit is gathered, friends gather it too, as long as it is near the player.
    bool FindFruit(Custom2DController player, out Vector2 place)
    {
        place = default;
        if (player == null || FruitBasketManager.CurrentFruitBasketManager == null || FullBabyPeach() || !BonusManager.GetClosestBonus(controller.GetPosition(), true).Is(out var fruit)) return false;
        place = fruit.Transform.Position.Flat();
        return MathF.Abs(place.X - player.GetPosition().X) < FoeRange && currentGraph.Map.HasWay(Place, place);
    }

    /// Sets `target` to the place where this hero goes next. Returns the other hero that `GetBestGatherBonusPlayer` picks.
    /// `attacks` says whether this hero goes there to attack that other hero.
    public Custom2DController GatherBonusesChooseTarget(out bool attacks, Custom2DController closestController, out Vector3 target)
    {
        attacks = false;
        var bonus = BonusManager.GetClosestBonus(controller.GetPosition(), !FullBabyPeach());
        var best = GetBestGatherBonusPlayer(PlayerNetSpawner.SpawnedPlayers);
        if (bonus != null && (best == null || Score(bonus, bonus.Transform.Position, WorthlessScore) / bonusImportanceRatio < Score(best.Object, best.GetPosition(), WorthlessScore)))
            target = bonus.Transform.Position;
        else if (best == null) target = PointNear(Place).WithZ(0);
        else if (attacks = best.GetDamageReceiverActivated()) target = best.GetPosition();
        else target = PointFarFrom(best).WithZ(0);
        return best;
    }

    /// Returns the other hero who is most worth going to: the nearer and the more important, the better. Returns null if there is no other hero.
    public Custom2DController GetBestGatherBonusPlayer(IReadOnlyList<Custom2DController> allPLayers)
    {
        Custom2DController best = null;
        float least = float.PositiveInfinity;
        for (int i = 0; i < allPLayers.Count; i++)
            if (allPLayers[i] is { } hero && hero != null && hero != controller && Score(hero.Object, hero.GetPosition(), WorthlessHeroScore) is var score && score < least) (best, least) = (hero, score);
        return best;
    }

    // The smaller the better.
    float Score(SceneObject thing, Vector3 place, float worthless)
    {
        float importance = AiImportanceManager.singleton.Is(out var manager) ? manager.GetImportance(thing) : 1;
        return importance > 0 ? Vector2.DistanceSquared(place.Flat(), Place) / importance : worthless;
    }
}
