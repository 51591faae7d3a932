/*
 * Moves the camera between fixed framings, one for each kind of moment in the making. Every method
 * hands a preset to Show and returns its task, so a step can wait for the movement. The numbers
 * are the left, top, right and bottom edges of an area on the stage.
 */
using static Common.Kit.Cameras.ActionCameraPreset;

namespace Game.MiniGames.Workshops.Cosmetics;

/// <summary>The camera's framings. Each names the area of the stage that every screen must show.</summary>
sealed class CosmeticsCameraService(ActionCamera camera)
    : DefaultCameraService(camera, OnStage(0, 0, 1920, 1080), OnStage(145, 150, 1585, 1060))
{
    static readonly ActionCameraPreset
        showIngredient = OnStage(500, 250, 1840, 1010),
        addIngredient = OnStage(480, 150, 1680, 970),
        mixIngredient = OnStage(520, 225, 1380, 960),
        liquidDrop = OnStage(500, 250, 1400, 960),
        finalPour = OnStage(270, 110, 1510, 1050),
        shadowDraw = OnStage(590, 420, 1610, 1010),
        made = OnStage(560, 280, 1420, 1030);

    public Task<bool> ShowIngredientCameraAnimate() => Show(showIngredient);
    public Task<bool> AddIngredientCameraAnimate() => Show(addIngredient);
    /// <summary>
    /// Honey shares the framing of showIngredient, which also holds the place at (1408, 925) where
    /// an ingredient stands while in use.
    /// </summary>
    public Task<bool> HoneyAddCameraAnimate() => Show(showIngredient);
    public Task<bool> LiquidDropCameraAnimate() => Show(liquidDrop);
    public Task<bool> MixIngredientCameraAnimate() => Show(mixIngredient);
    public Task<bool> ShadowDrawCameraAnimate() => Show(shadowDraw);
    public Task<bool> FinalPourCameraAnimate() => Show(finalPour);

    /// <summary>Frames the finished thing from near.</summary>
    public Task<bool> ShowMade() => Show(made);
}
