namespace Common.Kit.Painting;

/// <summary>A painting tool. All places are those of the finger, in the world.</summary>
public interface IPaintProcess
{
    PaintingState GetProcessType();

    /// <summary>Begins a stroke.</summary>
    void StartProcess(Vector2 finger);

    /// <summary>Continues the stroke to this place.</summary>
    void Process(Vector2 finger);

    /// <param name="callback">Stores the painting. Called only if something was changed.</param>
    void FinishProcess(Action? callback);

    /// <param name="indexBrush">The number of the tool's pattern.</param>
    void SetLineProperties(Color color, float size, int indexBrush);

    void SetLineSize(float size);

    void Init(PaintingTexture texture);
}
