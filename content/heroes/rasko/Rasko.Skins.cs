namespace Brondelix.Content.Puppets;

public partial class Rasko
{
    public override HeroSkin[] Skins => [new("Normal"), new("Gardener"), new("Toadstool"), new("Nightcap", Cape: "blanket")];
}
