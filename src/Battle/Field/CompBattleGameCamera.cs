namespace ROzuredura;

/// <summary>How the battle is seen.</summary>
public abstract class CompBattleGameCamera : Component, IBattleControllerEvent
{
    /// <summary>Off while a window or the screen saver covers the battle.</summary>
    public bool IsOnAllCameras { get; protected set; }

    public int OrderOfIBattleController => -10;

    /// <summary>Darkens the field behind a dragon that the player holds.</summary>
    public abstract void Show_InGameOverCover(float p_Duration);

    public abstract void Hide_InGameOverCover(float p_Duration);

    public abstract void Set_CompDraggablePositionInScreen(
        CompDraggable? p_CompDraggable, Vector3 p_NewPos, float p_TopMargin, float p_BottomMargin, float p_XMargin, bool p_Immediately);
}
