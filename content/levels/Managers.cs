namespace Brondelix.Content;

/// What every scene with characters needs.
public static class Managers
{
    public static SceneObject Make() => Place("Managers").With<OpenedAlone>().With<EventManager>().With<DelayableManager>().With<TavikTimerManager>()
        .With<GlobalAbilitySet>().With<SpecialRules>().With<FxSpawner>().With<GlobalGameplayManager>();
}
