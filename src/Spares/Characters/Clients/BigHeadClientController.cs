namespace Spares.Characters.Clients;

/// <summary>A client made of plain pictures whose eyes open, close and blink.</summary>
public sealed class BigHeadClientController : PlainClientClothAndMakeUpStateController
{
    const float Pause = 2, Moment = 0.06f;

    public required ClientPictures Pictures { get; init; }

    /// <summary>The name of what the eyes do now.</summary>
    public string State { get; private set; } = "Empty";

    public static BigHeadClientController AddTo(Node node)
    {
        var pictures = ClientPictures.AddTo(node);
        return node.Add(new BigHeadClientController { Pictures = pictures, Parts = pictures.Parts });
    }

    public void CloseEyes() => Begin("Close", EyeState.Closed);

    public void OpenEyes() => Begin("Open", EyeState.Open);

    public void StartBlink()
    {
        if (Begin("Blink", EyeState.Open)) Run(Blink());
    }

    /// <summary>Stops the movement of the eyes, which stay as they are.</summary>
    public void StartEmpty() => Begin("Empty", null);

    /// <summary>Begins a movement of the eyes. Returns false if it already runs.</summary>
    bool Begin(string state, EyeState? eyes)
    {
        if (State == state) return false;
        State = state;
        StopRoutines();
        if (eyes is { } lids) Pictures.ShowEyes(lids);
        return true;
    }

    IEnumerator Blink()
    {
        while (true)
        {
            yield return Wait.Seconds(Pause);
            foreach (var lids in (EyeState[])[EyeState.Half, EyeState.Closed, EyeState.Half, EyeState.Open])
            {
                Pictures.ShowEyes(lids);
                yield return Wait.Seconds(Moment);
            }
        }
    }
}
