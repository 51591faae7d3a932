namespace Game.MiniGames.Pool.Aerobics;

/// <summary>The bar of the movements. When it is full, the stage is over.</summary>
sealed class ExerciseBar : Filler
{
    const float Tolerance = 0.01f;

    public event Action? OnProgressCompleted;

    public float CurrentProgress
    {
        get;
        set
        {
            if (value > field) Icon.PunchScale(0.25f, 0.3f, 2);
            field = Math.Clamp(value, 0, 1);
            FillTo(field);
            if (MathF.Abs(field - 1) < Tolerance) OnProgressCompleted?.Invoke();
        }
    }

    public static ExerciseBar AddTo(Node canvas) =>
        AddTo(canvas, new ExerciseBar(), new(0, -74), new(760, 88), Color.Hex("#FF6FB1"), "floor3/note-3");
}
