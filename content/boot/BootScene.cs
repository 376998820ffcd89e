using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// The first screens that players see: who made the game, and who is in it.
public sealed class BootScene : ContentPart
{
    static readonly Color night = Color.Hex("#1d1238"), cream = Color.Hex("#ffe9c2");

    public override void Add(Pack pack) => pack.Scene("Boot", () =>
    {
        Place("Managers").With<EventManager>().With<DelayableManager>().WithMixer();
        Place("Camera").Tagged("MainCamera").With<Camera>(c => c.background = night);
        var canvas = Place("Canvas_KeyArt").With<Canvas>().With<CanvasScaler>();
        canvas.Child("Night", o => o.With<CanvasRect>(r => r.FillParent()).With<Image>(i => i.color = night));
        var publisher = AddLogo(canvas, "Publisher", "logos/moth", "Moth & Lantern", "presents");
        var studio = AddLogo(canvas, "Studio", "logos/windfall", "Windfall Workshop", "grew this game").Off();
        var character = Character(canvas).Off();
        Place("Lesson").With<SolverWarmup>();
        Place("Splash").With<SplashScreen>(s => (s.publisherLogo, s.taviklogo, s.characterlogo) = (publisher, studio, character));
    });

    static SceneObject AddLogo(SceneObject canvas, string screen, string art, string name, string line)
    {
        var made = new SceneObject(screen, canvas.Transform).With<CanvasRect>(r => r.FillParent());
        return made.With<CanvasGroup>(g => g.alpha = 0).With<ClipPlayer>(p => p.clip = AppearClip)
            .Child("Mark", o => o.With<CanvasRect>(r => r.AnchorAt(0.5f, 0.5f, new(0, 60)).Size = new(300, 300))
                .With<Image>(i => (i.sprite, i.keepsAspect) = (Drawings.Art(art), true)))
            .Child("Name", o => AddText(o, name, 46, -150, cream))
            .Child("Line", o => AddText(o, line, 22, -196, Color.Hex("#b58fc0")));
    }

    static void AddText(SceneObject o, string words, float size, float y, Color color) => o
        .With<CanvasRect>(r => r.AnchorAt(0.5f, 0.5f, new(0, y)).Size = new(900, size * 1.4f))
        .With<Text>(t => (t.text, t.size, t.color, t.outlineWidth) = (words, size, color, 0));

    // This last screen stays until the next scene is there.
    static SceneObject Character(SceneObject canvas)
    {
        var made = new SceneObject("Character", canvas.Transform).With<CanvasRect>(r => r.FillParent());
        return made.With<CanvasGroup>(g => g.alpha = 0).With<ClipPlayer>(p => p.clip = AppearClip)
            .Child("Hero", o => o.With<CanvasRect>(r => r.AnchorAt(0.5f, 0.5f, new(0, -150)).Size = new(10, 10)).ShowsOnCanvas("Rasko", "Run", 1.15f))
            .Child("Name", o => o.With<CanvasRect>(r => r.AnchorAt(0.5f, 0.5f, new(0, -230)).Size = new(340, 116))
                .With<Image>(i => (i.sprite, i.keepsAspect) = (Drawings.Art("title/name"), true)));
    }

    static Clip AppearClip => new ObjectClip("Appear", 0.5f) is var clip ? clip.Field<CanvasGroup>("", "alpha", (0, 0), (0.5f, 1)) : null;
}
