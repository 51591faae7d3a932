namespace Game.Kit.Painting;

/// <summary>One painting tool, as long as it is chosen. Places are the finger's, in the world.</summary>
public interface IPaintProcess
{
    PaintingState GetProcessType();

    /// <summary>The finger went down on what is painted.</summary>
    void StartProcess(Vector2 finger);

    /// <summary>The finger moves there.</summary>
    void Process(Vector2 finger);

    /// <param name="callback">Keeps what was painted. Tools that change nothing don't call it.</param>
    void FinishProcess(Action? callback);

    /// <param name="indexBrush">Which of the tool's patterns.</param>
    void SetLineProperties(Color color, float size, int indexBrush);

    void SetLineSize(float size);

    void Init(PaintingTexture texture);
}
