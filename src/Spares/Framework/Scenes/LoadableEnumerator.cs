namespace Spares.Framework;

/// <summary>Makes any routine something that a scene waits for. Its progress isn't known, so the bar just runs.</summary>
public sealed class LoadableEnumerator(string identifier, IEnumerator instruction) : LoadableObject(identifier)
{
    public override float progress => (float)(Time.Now * 0.3 % 1);

    protected override IEnumerator GetInstruction() => instruction;
}
