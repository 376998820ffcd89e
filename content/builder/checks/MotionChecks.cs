namespace Brondelix.Content;

/// Checks that a component's clips and states exist: those that it plays, and those that it waits for.
internal sealed class MotionChecks : Check
{
    protected override IEnumerable<Mistake> MistakesOf(Component component, Unit unit) => component switch
    {
        ClipActivable two => UnknownClips(two.player, (nameof(two.onClip), two.onClip), (nameof(two.offClip), two.offClip)),
        CheckPoint lantern => UnknownClips(lantern.animComp, (nameof(lantern.animToPlayOnActivation), lantern.animToPlayOnActivation),
            (nameof(lantern.animToPlayOnPlayerNear), lantern.animToPlayOnPlayerNear), (nameof(lantern.animToPlayOnNoPlayer), lantern.animToPlayOnNoPlayer)),
        RattleOnLanding rattle => UnknownClips(rattle.player, (nameof(rattle.clip), rattle.clip)),
        FallWarning warning => UnknownClips(warning.Get<ClipPlayer>(), (nameof(warning.clip), warning.clip)),
        AnimateActivable played => UnknownStates(played.References, nameof(played.stateToPlay), played.stateToPlay),
        CutsceneAnimation told => UnknownStates([told.animator], nameof(told.state), told.state),
        AnimatorCondition awaited => UnknownStates(awaited.references, nameof(awaited.stateName), awaited.stateName),
        AnimatorParametersTargetActivable written => UnknownParameters(written.References, nameof(written.parameterToChange), written.parameterToChange),
        AnimatorParametersSwitchCondition read => UnknownParameters(read.references, nameof(read.parameterToCompare), read.parameterToCompare),
        _ => [],
    };

    static IEnumerable<Mistake> UnknownClips(ClipPlayer player, params (string field, string clip)[] played) =>
        from each in played
        where player != null && each.clip is not (null or "") && player.Find(each.clip) == null
        select UnknownName(each.field, each.clip, $"clip of \"{player.Name}\"", player.clips.Select(clip => clip.Name));

    static IEnumerable<Mistake> UnknownStates(EngineObject[] targets, string field, string state) =>
        from animator in Animators(targets)
        let known = animator.graph.layers.SelectMany(layer => layer.states).Select(each => each.name).ToArray()
        where !known.Contains(state)
        select UnknownName(field, state, $"state of \"{animator.Name}\"", known);

    static IEnumerable<Mistake> UnknownParameters(EngineObject[] targets, string field, string parameter) =>
        from animator in Animators(targets)
        let known = animator.graph.parameters.Select(each => each.name).ToArray()
        where !known.Contains(parameter)
        select UnknownName(field, parameter, $"parameter of \"{animator.Name}\"", known);

    // Some references get their target only in play: these are left out.
    static IEnumerable<Animator> Animators(EngineObject[] targets) => targets
        .Select(target => target is SceneObject thing ? thing.GetBelow<Animator>(true) : target as Animator)
        .Where(animator => animator != null && animator.graph != null);

    static Mistake UnknownName(string field, string name, string what, IEnumerable<string> known) =>
        new(field, $"is \"{name}\", but there is no such {what}{Spelling.Hint(name, known)}");
}
