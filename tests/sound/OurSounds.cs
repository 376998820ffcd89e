using Brondelix.Content.Sounding;

/// The game's own sounds as the content builder makes them.
public class OurSounds : ContentTest
{
    [Fact]
    public void BankHoldsASoundForEveryName()
    {
        Build(pack => new Brondelix.Content.Sounding.Sounds().Add(pack));
        var bank = Resources.Load<SoundLibrary>("Sounds")!;
        var groups = bank.groups.ToDictionary(group => group.name);

        Assert.All(bank.events, each => Assert.All([.. each.plays, .. each.stops], name => Assert.True(groups.ContainsKey(name), name)));
        foreach (var ground in new[] { "Default", "Grass", "Wood", "Stone" })
            foreach (var step in new[] { "Run", "Walk", "Land_Lgt", "Land_Hvy" }) Assert.True(Audio.Exists($"FootStep_{step}_{ground}"));

        var first = new Dictionary<string, string>();
        foreach (var clip in bank.groups.SelectMany(group => group.clips))
        {
            int loudest = clip.samples.Max(sample => Math.Abs((int)sample));
            Assert.True(loudest is > 10000 and < 32000, $"{clip.Name}: loudest sample {loudest}");
            var content = Convert.ToHexString(System.Security.Cryptography.SHA256.HashData(System.Runtime.InteropServices.MemoryMarshal.AsBytes(clip.samples.AsSpan())));
            Assert.True(first.TryAdd(content, clip.Name), $"{clip.Name} sounds exactly like {first[content]}");
        }
    }

    /// Also those that aren't built yet: a bar that doesn't add up, or a note without a name, throws.
    [Fact]
    public void EveryTuneCanBeReadAndItsLayersAreAsLong() => Assert.All(Music.Score.Values, tunes =>
    {
        Assert.InRange(tunes.Length, 1, 1 + Voice.MostLayers);
        Assert.All(tunes, tune => Assert.Equal(tunes[0].Length, tune.Length));
        Assert.Distinct(tunes.Select(tune => Brondelix.Content.Pack.HashOf(tune.Sources)));
    });
}
