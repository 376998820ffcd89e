namespace Brondelix.Content;

/// How a hero takes a beaten foe over.
public static class HeroRiding
{
    public static SceneObject WithRiding(this SceneObject hero) => hero.Tuned<PlayerStateMachine>(m =>
    {
        m.controlNPC.soulToInstantiate = [new() { delay = 0 }, new() { delay = 0.05f }, new() { delay = 0.1f }];
        m.controlNPC.cooldownAfterLeaving = 0.8f;
    });
}
