namespace Brondelix.Content;

/// Where beasts are left: a post with a ring of straw, and the button that gets a hero off.
public static class HitchingPosts
{
    public static SceneObject Make() => Template("HitchingPost")
        .Child("Post", o => o.At(0, -0.5f, 0.3f).Drawn("souls/post"))
        .Child("Cloth", o => o.At(0.2f, 5.4f, 0.25f).Scaled(0.5f, 0.5f).Drawn("creatures/hound/saddle"))
        .Child("Sign", o => o.At(0, 14, -1).Scaled(2.6f, 2.6f))
        .With<HitchingPost>(p => p.sign = p.Transform.Find("Sign").Object);
}
