using System.Text.RegularExpressions;
using Brondelix.Content;
using Brondelix.Content.Puppets;

/// Code and clips know each other only by name: a wrong one would do nothing, and nobody would notice.
public class AnimatorNames : GameTest
{
    /// What only moves show that heroes have still to learn.
    static readonly string[] toLearn = ["TransformIn", "Shoot"];

    static readonly string code = string.Concat(
        new[] { "controller", "player", "animation" }.SelectMany(folder => Directory.GetFiles(Path.Combine(Project.Root, "game", folder), "*.cs", SearchOption.AllDirectories))
            .Concat(Directory.GetFiles(Path.Combine(Project.Root, "game", "combat"), "PlayerFight*.cs", SearchOption.AllDirectories)).Select(Spelled));

    /// With the texts in place of their constants.
    static string Spelled(string file)
    {
        string text = File.ReadAllText(file);
        foreach (Match constant in Regex.Matches(text, @"(\w+) = (""\w+"")[,;]")) text = text.Replace($"({constant.Groups[1]}", $"({constant.Groups[2]}");
        return text;
    }

    public static TheoryData<string> Heroes => [.. Cast.Heroes];

    /// The first text among the arguments of these methods.
    static string[] NamesIn(string methods) =>
        [.. Regex.Matches(code, $@"\b({methods})\([^"";{{}}]*""(\w+)""").Select(match => match.Groups[2].Value).Distinct().Except(toLearn)];

    [Theory]
    [MemberData(nameof(Heroes))]
    public void EveryNameThatCodeUsesExists(string hero)
    {
        var graph = HeroAnimator.For(hero);
        var states = graph.layers[0].states;
        var missing = NamesIn("AnimatorPlay|AnimatorCrossFade|IsAnimatorStateWithNameActive|IsName|Shows").Except(states.Select(state => state.name))
            .Concat(NamesIn("IsAnimatorStateWithTagActive|IsTag").Except(states.Select(state => state.tag)))
            .Concat(NamesIn("Show|Signal|SetFloat|SetBool|SetInt|SetTrigger|ResetTrigger|SetTriggerAndReset|HasParameter|Animator.Hash").Except(graph.parameters.Select(parameter => parameter.name)));
        Assert.Empty(missing);
        Assert.Empty(toLearn.Intersect(states.SelectMany(state => new[] { state.name, state.tag })));
    }

    [Theory]
    [MemberData(nameof(Heroes))]
    public void SomebodyAnswersEachCallOfAClipAndEverySoundAndEffectIsKnown(string hero)
    {
        var sounds = Brondelix.Content.Sounding.Sounds.Effects.SelectMany(effect => effect.Plays).ToArray();
        var (catalogue, effects) = (CharacterEffects.Catalogue, CharacterEffects.Events());
        new SceneObject("Managers").Add<DelayableManager>();
        var events = new SceneObject("Events").Add<AnimationEventsHandler>();
        foreach (var state in HeroAnimator.For(hero).layers[0].states)
        {
            foreach (var call in state.clips.SelectMany(mixed => mixed.clip.events))
            {
                Assert.True(Members.TryCall(events, call.name, Argument(call)), $"{state.name} calls {call.name}");
                if (call.name == "Sound") Assert.Contains(call.text, sounds);
                if (call.name is "SpawnFX" or "SpawnGroundFX") Assert.Contains(EffectOf(call.text), catalogue.fxDictionary.Keys);
            }
            foreach (string call in state.callbacks.OfType<EnterExitCall>().SelectMany(calls => calls.OnEnterCalls.Concat(calls.OnExitCalls)))
                Assert.True(Members.TryCall(events, call), $"{state.name} calls {call}");
        }

        string EffectOf(string name) => effects.IsGroundFX(name, hero) ? effects[hero, CharacterFXManager.defaultGroundType, name] : effects.IsCharacterFX(name, hero) ? effects[hero, name] : name;
    }

    static object Argument(ClipEvent call) => call.passes switch
    {
        EventArgument.Text => call.text,
        EventArgument.Whole => call.whole,
        EventArgument.Number => call.number,
        _ => null,
    };
}
