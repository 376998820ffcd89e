namespace Brondelix.Engine;

public sealed partial class ParticleSystem
{
    static readonly Mesh mesh = new() { Name = "Particles", IsTransient = true };       // shared by all systems, one after the other
    int madeInFrame = -1, madeVersion;

    internal override void Draw(Painter painter)
    {
        if (madeInFrame != Clock.Frame || madeVersion != mesh.Version) MakeMesh();
        (madeInFrame, madeVersion) = (Clock.Frame, mesh.Version);
        painter.Draw(mesh, ShownMaterial is { } shown ? shown : Engine.Material.Default, sprites.Length > 0 ? sprites[0].texture : SoftShapes.Dot, ParticlesToWorld, Color.White);
    }

    void MakeMesh()
    {
        mesh.Resize(count * 4, count * 6);
        for (int i = 0; i < count; i++)
        {
            ref readonly var particle = ref particles[i];
            float age = particle.Age / particle.Life;
            float height = particle.Size * (sizeOverLife is null ? 1 : sizeOverLife.At(age)) / 2, width = height, angle = particle.Angle;
            var uv = new Rect(0, 0, 1, 1);
            if (sprites.Length > 0)
            {
                var sprite = sprites[Math.Min((int)((playsSprites ? age : particle.RandomShare) * sprites.Length), sprites.Length - 1)];
                uv = new(sprite.rect.Min / sprite.texture.Size, sprite.rect.Size / sprite.texture.Size);
                width = height * sprite.rect.Width / sprite.rect.Height;
            }
            if (stretch > 0)
            {
                width += particle.Velocity.Length() * stretch / 2;
                angle = Angles.OfDirection(particle.Velocity.Flat());
            }
            var along = Angles.ToDirection(angle);
            Vector3 right = (along * width).WithZ(0), up = new(-along.Y * height, along.X * height, 0);
            var place = particle.Place;
            var color = colorOverLife is null ? particle.Color : particle.Color * colorOverLife.At(age);
            mesh.SetQuad(i, place - right - up, place - right + up, place + right + up, place + right - up, uv, color);
        }
        mesh.Changed(fitBounds: false);
    }
}
