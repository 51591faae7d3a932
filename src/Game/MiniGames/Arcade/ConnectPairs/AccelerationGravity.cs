namespace Game.MiniGames.Arcade.ConnectPairs;

/// <summary>Lets the toys roll to the side to which the machine is tilted. When toys pop up, they may float for a moment.</summary>
sealed class AccelerationGravity : Component
{
    const float AccelerationGravityMultiplier = 50, PauseOnSpawn = 1;

    float pause;

    public required TiltDish Dish { get; init; }
    public required PairItemProducer Producer { get; init; }

    protected override void OnEnable() => Producer.OnSpawnBegin += Pause;

    protected override void OnDisable() => Producer.OnSpawnBegin -= Pause;

    protected override void OnUpdate()
    {
        pause -= Time.Delta;
        Physics.Gravity = pause > 0 ? default : Dish.Tilt * AccelerationGravityMultiplier;
    }

    void Pause()
    {
        pause = PauseOnSpawn;
        Physics.Gravity = default;
    }
}
