using Brondelix.Content;

public static class Fights
{
    const int HeroCount = 4, FoeCount = 40, BlowInterval = 18; // `BlowInterval`: frames from one blow to the next

    /// Each hero hits ten foes three times a second, and they hit back. Shows how much longer a frame takes than with the same crowd standing about.
    public static void FourHeroesAndFortyFoes()
    {
        Scenes.Load("FightYard");
        GameLoop.RunFor(3);
        var fighters = new List<Custom2DController>();
        for (int i = 0; i < HeroCount; i++)
        {
            var place = LevelPart.World(-24 + 8 * i, 0).WithZ(0);
            fighters.Add(Enter(i == 0 ? PlayerNetSpawner.SpawnedPlayers[0].Object : Instantiate(Hero.Of("Rasko")), place, i));
            for (int k = 0; k < FoeCount / HeroCount; k++) fighters.Add(Enter(Instantiate(Dummy.Make()), place + new Vector3(3, 0, 0), -1));
        }
        GameLoop.RunFor(1);
        foreach (var fighter in fighters)
            if (!fighter.isPlayer && fighter.GetSpriteDirection() > 0) fighter.FlipCharacter(true);

        var peace = Measure.TimeRounds(() => GameLoop.RunFrame(1 / 60.0));
        int frame = 0, hits = 0;
        EventManager.AddListener(CustomMessage.PlayerHitEnemy, _ => hits++);
        var war = Measure.TimeRounds(() =>
        {
            for (int i = 0; i < BlowInterval; i++)
            {
                frame++;
                for (int k = 0; k < fighters.Count; k++) Swing(fighters[k], (frame + k) % BlowInterval);
                GameLoop.RunFrame(1 / 60.0);
            }
        }, 100, 100);
        Measure.Print($"{HeroCount} heroes and {FoeCount} foes in the yard, a frame", peace);
        Measure.Print($"beyond that, {60 * hits / frame} hits a second, a frame", new Timing(war.Median / BlowInterval, war.Percentile99 / BlowInterval, war.Bytes / BlowInterval).Minus(peace));
    }

    static SceneObject Instantiate(SceneObject template) => PrefabPool.Instantiate(template, Vector3.Zero, Quaternion.Identity);

    static Custom2DController Enter(SceneObject character, Vector3 place, int player)
    {
        var fighter = character.Get<Custom2DController>();
        fighter.SetPosition(place);
        (fighter.playerIdInputs, fighter.HealthManager.maxLife) = (player, 1e5f);
        fighter.HealthManager.SetFullLife();
        return fighter;
    }

    static readonly PlayerAttack blow = new() { damageValue = 2, stunDuration = 0.05f, stunPhysicDuration = 0.05f };

    static void Swing(Custom2DController fighter, int phase)
    {
        var fight = fighter.Fight;
        (fight.CurrentAttack, fight.CurrentAttackValue) = (blow, blow.damageValue);
        if (phase == 0) fight.AttackColliderOn(false, false);
        if (phase == 5) fight.AttackColliderOff();
    }
}
