using Brondelix.Content;

static class Hum
{
    /// Gives the hero a hum in place of his own power.
    public static void Learn(PlayerControllerCustom hero)
    {
        hero.TransformationManager.inputTransformationControl = false;
        (hero.normalPowerUps, hero.FightP.powerUpUseRessource) = (true, HeroPowers.Small);
        HeroPowers.AddHumming(hero.Object, hero.Get<PlayerStateMachine>().powerUp);
    }
}
