/// Changes who can hit embers, with separate settings for activation and deactivation.
public class LavaMonsterFightTargetActivable : ReferenceActivable
{
    public class LavaMonsterFightParametersValues
    {
        /// <summary>
        /// Each value counts only while its override flag is on; otherwise the target keeps the
        /// value it has. With the defaults both flags are off, so nothing changes.
        /// </summary>
        public bool overrideCanBeHitByPlayers, canBeHitByPlayers = true;
        public bool overrideCanBeHitByEnemies, canBeHitByEnemies;
    }

    /// <summary>
    /// Deactivating doesn't bring earlier values back, it applies the second set. To undo an
    /// activation, that set needs the same override flags and the values to return to.
    /// </summary>
    public LavaMonsterFightParametersValues paramOnActivate = new(), paramOnDeactivate = new();

    public override Type[] CompatibleTypes => [typeof(SceneObject), typeof(Reference)];

    public override void OnEnabled()
    {
        ActsOn<SceneObject>(ChangeLightParameters);
        base.OnEnabled();
    }

    public void ChangeLightParameters(bool activated, SceneObject target)
    {
        // Targets without a LavaMonsterFight are skipped.
        if (target.GetBelow<LavaMonsterFight>().Is(out var fight)) ApplyNewParam(activated ? paramOnActivate : paramOnDeactivate, fight);
    }

    public static void ApplyNewParam(LavaMonsterFightParametersValues param, LavaMonsterFight fight)
    {
        if (param.overrideCanBeHitByPlayers) fight.canBeHitByPlayers = param.canBeHitByPlayers;
        if (param.overrideCanBeHitByEnemies) fight.canBeHitByEnemies = param.canBeHitByEnemies;
    }
}
