using Brondelix.Content.Figures;

// strip FIGURE OUT.png [MOTION...]   film strips of a figure's motions; strip2 draws them twice as large
if (args is ["strip" or "strip2", var name, var file, .. var motions])
{
    Figure figure = name switch { "yestin" => new Yestin(), "borrak" => new Borrak(), "pellwin" => new Pellwin(), "beetle" => new Beetle(), _ => new Rasko() };
    bool large = args[0] == "strip2";
    new FilmStrip(figure, columns: large ? 4 : 8, width: large ? 392 : 196).Save(file, motions);
}
if (args is ["small", var picture]) Silhouettes.Save(picture, new Rasko(), new Yestin(), new Borrak(), new Pellwin());
