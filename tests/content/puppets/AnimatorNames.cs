using System.Text.RegularExpressions;
using Brondelix.Content;
using Brondelix.Content.Puppets;

/// Code and clips know each other only by name: a wrong one would do nothing, and nobody would notice.
public class AnimatorNames : GameTest
{
    /// names that belong to the heroes' forms, and to an aura
    static readonly string[] ofForms = ["TransformIn", "TransformOut", "Transformation", "Falling", "Kick", "Hiccup", "Flap", "Bounce"], ofAuras = ["Off"];

    static readonly string code = CodeIn("controller") + CodeIn("player") + CodeIn("animation") + CodeIn("combat", "PlayerFight*.cs");

    static string CodeIn(string folder, string files = "*.cs") => string.Concat(Directory.GetFiles(Path.Combine(Project.Root, "game", folder), files, SearchOption.AllDirectories).Select(Spelled));

    /// The file's text, with constants replaced by their values.
    static string Spelled(string file)
    {
        string text = File.ReadAllText(file);
        foreach (Match constant in Regex.Matches(text, @"(\w+) = (""\w+"")[,;]")) text = text.Replace($"({constant.Groups[1]}", $"({constant.Groups[2]}");
        return text;
    }

    public static TheoryData<string> Heroes => [.. Cast.Heroes];
    public static TheoryData<string> Everyone => [.. Cast.Everyone];

    /// The first text among the arguments of each call to these methods.
    static string[] NamesIn(string methods, string other = null) =>
        [.. Regex.Matches(other ?? code, $@"\b({methods})\([^"";{{}}]*""(\w+)""").Select(match => match.Groups[2].Value).Distinct().Except(ofForms).Except(ofAuras)];

    [Theory]
    [MemberData(nameof(Heroes))]
    public void EveryNameThatCodeUsesExists(string hero)
    {
        var graph = HeroAnimator.For(hero);
        var states = graph.layers[0].states;
        var missing = NamesIn("AnimatorPlay|AnimatorCrossFade|IsAnimatorStateWithNameActive|IsName|IsPlaying").Except(states.Select(state => state.name))
            .Concat(NamesIn("IsAnimatorStateWithTagActive|IsTag").Except(states.Select(state => state.tag)))
            .Concat(NamesIn("Show|SetTrigger|SetFloat|SetBool|SetInt|SetTrigger|ResetTrigger|SetTriggerAndReset|HasParameter|Animator.Hash").Except(graph.parameters.Select(parameter => parameter.name)));
        Assert.Empty(missing);
    }

    [Fact]
    public void EveryNameThatFormsUseExists() =>
        Assert.Empty(ofForms.Except(Brondelix.Content.Forms.All.SelectMany(form => FormAnimator.For(form).layers[0].states).SelectMany(state => new[] { state.name, state.tag })));

    [Fact]
    public void EveryNameThatFoesUseExists()
    {
        string[] unused = ["Atack", "LoopAttackLoopToUturn", "UturnToLoopAttackLoop", "Flip", "EnemyTypeIndex"];        // no animator has these names, but the code still asks for them
        string foes = CodeIn("enemies") + CodeIn("combat", "EnemyFight*.cs");
        AnimatorGraph[] graphs = [.. Cast.Creatures.Select(GraphOf)];
        AnimatorState[] states = [.. graphs.SelectMany(graph => graph.layers[0].states)];
        Assert.Empty(NamesIn("AnimatorPlay|AnimatorCrossFade|IsAnimatorStateWithNameActive|IsName|IsPlaying", foes).Except(states.Select(state => state.name))
            .Concat(NamesIn("IsAnimatorStateWithTagActive|IsTag|IsPlayingTag", foes).Except(states.Select(state => state.tag)))
            .Concat(NamesIn("Show|SetFloat|SetBool|SetTrigger|ResetTrigger|HasParameter", foes).Except(graphs.SelectMany(graph => graph.parameters).Select(parameter => parameter.name))).Except(unused));
    }

    // Some creatures have a graph of their own.
    static AnimatorGraph GraphOf(string creature) => Brondelix.Content.Creatures.Make(creature).GetBelow<Animator>(inactiveToo: true).graph;

    [Theory]
    [MemberData(nameof(Everyone))]
    public void EveryCallSoundAndEffectOfAClipExists(string character)
    {
        var (graph, kind) = Cast.Heroes.Contains(character) ? (HeroAnimator.For(character), character) : (GraphOf(character), CharacterFXManager.defaultCharacterType);
        var sounds = Brondelix.Content.Sounding.Sounds.Effects.SelectMany(effect => effect.StartEvents).ToArray();
        var (catalogue, effects) = (CharacterEffects.Catalogue, CharacterEffects.MakeManager());
        new SceneObject("Managers").Add<DelayableManager>();
        var events = new SceneObject("Events").Add<AnimationEventsHandler>();
        foreach (var state in graph.layers[0].states)
        {
            foreach (var call in state.clips.SelectMany(mixed => mixed.clip.events))
            {
                Assert.True(Members.TryCall(events, call.name, Argument(call)) || Own(call.name), $"{state.name} calls {call.name}");
                if (call.name == "Sound") Assert.Contains(call.text, sounds);
                if (call.name is "SpawnFX" or "SpawnGroundFX") Assert.Contains(EffectOf(call.text), catalogue.fxDictionary.Keys);
            }
            foreach (string call in state.callbacks.OfType<EnterExitCall>().SelectMany(calls => calls.OnEnterCalls.Concat(calls.OnExitCalls)))
                Assert.True(Members.TryCall(events, call), $"{state.name} calls {call}");
        }

        // Some creatures have a component of their own that listens to their clips.
        bool Own(string name) => !Cast.Heroes.Contains(character)
            && Brondelix.Content.Creatures.Make(character).GetBelow<Animator>(inactiveToo: true).Object.GetAll<Behaviour>().Any(each => each.GetType().GetMethod(name) is not null);

        string EffectOf(string name) => effects.IsGroundFX(name, kind) ? effects[kind, CharacterFXManager.defaultGroundType, name] : effects.IsCharacterFX(name, kind) ? effects[kind, name] : name;
    }

    static object Argument(ClipEvent call) => call.argumentKind switch
    {
        EventArgument.Text => call.text,
        EventArgument.Integer => call.integer,
        EventArgument.Number => call.number,
        _ => null,
    };
}
