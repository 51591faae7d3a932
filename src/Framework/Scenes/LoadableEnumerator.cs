namespace Ovra;

/// <summary>Any routine as something that a scene waits for. How far it has come isn't known, so a bar just runs.</summary>
public sealed class LoadableEnumerator(string identifier, IEnumerator instruction) : LoadableObject(identifier)
{
    public override float progress => (float)(Time.Now * 0.3 % 1);

    protected override IEnumerator GetInstruction() => instruction;
}
